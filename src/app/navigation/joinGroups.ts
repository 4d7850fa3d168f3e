type Joined<Groups> = (Groups extends unknown ? (group: Groups) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never

/** The routes of all these groups as one table. A name that two of them give is a mistake. */
export const joinGroups = <Groups extends object[]>(...groups: Groups) => {
  const routes = groups.flatMap((group) => Object.entries(group))
  const twice = routes.find(([name], at) => routes.findIndex(([other]) => other === name) !== at)
  if (twice) throw new Error(`Two groups of one navigator hold ${twice[0]}`)
  return Object.fromEntries(routes) as Joined<Groups[number]>
}
