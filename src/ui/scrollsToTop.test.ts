// Checks on which iOS versions `scrollsToTop` is on.
test.each([
  ['26.4', true],
  ['27.0', false],
  ['27.1.2', false],
])('iOS %s may lead a page to its top: %s', (version, scrolls) => {
  // The constant is worked out on loading, so each version needs a fresh module, loaded after the
  // spy is set.
  jest.isolateModules(() => {
    const { Platform }: typeof import('react-native') = require('react-native')
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
    expect(require('./scrollsToTop').scrollsToTop).toBe(scrolls)
  })
})
