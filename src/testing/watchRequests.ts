/**
 * For tests of changes that go on loading after they have answered. Returns a function that waits until no request to
 * the platform is under way any more, and none has followed.
 */
export const watchRequests = () => {
  const { api } = jest.requireActual<typeof import('@/api')>('@/api')
  const underWay = new Set<Promise<unknown>>()
  const ifAny = [api.recordIfAny, api.listIfAny] as (typeof api.record)[]
  for (const verbs of [api, api.record, api.maybeEmpty, api.list, api.maybeNoList, api.value, ...ifAny])
    for (const verb of ['get', 'post', 'put', 'patch'] as const) {
      const send: (url: string) => Promise<unknown> = verbs[verb]
      const watched = (...given: Parameters<typeof send>) => {
        const request = send(...given).finally(() => underWay.delete(request))
        underWay.add(request)
        return request
      }
      Object.assign(verbs, { [verb]: watched })
    }

  return async () => {
    do {
      await Promise.all(underWay)
      await new Promise((resolve) => setTimeout(resolve))
    } while (underWay.size > 0)
  }
}
