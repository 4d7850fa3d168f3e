const thisComputer = {
  os: process.platform,
  cpu: process.arch,
  libc: process.report.getReport().header.glibcVersionRuntime ? 'glibc' : 'musl',
}

/**
 * Whether a package is for this one. It lists names, or what it isn't for with "!" before it; or nothing.
 *
 * @param {string} own
 * @param {string[] | undefined} names
 */
const isFor = (own, names = []) =>
  !names.includes(`!${own}`) && (names.includes(own) || names.every((name) => /^!|^any$/.test(name)))

/**
 * Compares the packages that the lock file asks for with those that npm noted when it installed. A folder that is shared
 * with a container, or was copied from another computer, holds the programs of that system: it isn't installed here.
 *
 * @typedef {{ version?: string, optional?: boolean, os?: string[], cpu?: string[], libc?: string[] }} Package
 * @param {Record<string, Package>} wanted
 * @param {Record<string, Package>} present
 * @param {Record<'os' | 'cpu' | 'libc', string>} here
 */
export const isInstalled = (wanted, present, here = thisComputer) =>
  Object.entries(wanted).every(([path, { version, optional, os, cpu, libc }]) => {
    if (path === '') return true
    const isForHere = isFor(here.os, os) && isFor(here.cpu, cpu) && isFor(here.libc, libc)
    return isForHere ? optional || present[path]?.version === version : !present[path]
  })
