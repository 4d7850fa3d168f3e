import { attempt, PostcodesApi } from '@/api'

const findPostcodes = async (query: string) => {
  const { ok, data } = await PostcodesApi.autocompletePostcode(query)
  return ok && Array.isArray(data?.result) ? data.result : []
}

/** A lookup that fails finds nothing: the address can still be typed. */
const searchPostcodes = async (query: string) => (query && (await attempt(() => findPostcodes(query)))) || []

export const usePostcodesSearch = () => ({ searchPostcodes })
