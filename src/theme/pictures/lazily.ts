type Loaders = Record<string, () => unknown>

type Loaded<Members extends Loaders> = { readonly [Name in keyof Members]: ReturnType<Members[Name]> }

/** A record whose members are made when they are first read, so that pictures cost nothing at the start. */
export const lazily = <Members extends Loaders>(members: Members) => {
  const record = {}
  for (const [name, load] of Object.entries(members)) {
    Object.defineProperty(record, name, {
      enumerable: true,
      configurable: true,
      get: () => {
        const value = load()
        Object.defineProperty(record, name, { enumerable: true, value })
        return value
      },
    })
  }
  return record as Loaded<Members>
}
