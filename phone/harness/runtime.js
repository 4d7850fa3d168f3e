const { default: Runtime } = require('jest-runtime')

/** For each file, where its own names for other modules lead. */
const places = new Map()

/**
 * Remembers which module a file asks for. The app asks at each use, as under Metro, and Jest would work out each time
 * anew which file is meant: a third of a journey's time.
 *
 * It leans on what Jest keeps to itself. If an upgrade breaks it, delete this file and the line `runtime` in
 * `phone/jest.config.js`: the journeys are only slower without.
 */
module.exports = class PhoneRuntime extends Runtime {
  requireModuleOrMock(from, name) {
    if (!places.has(from)) places.set(from, new Map())
    const place = places.get(from).get(name)
    const isMocked = this._explicitShouldMock.get(place?.id)
    if (isMocked && this._mockRegistry.has(place.id)) return this._mockRegistry.get(place.id)
    const module = !isMocked && this._moduleRegistry.get(place?.file)
    if (module) return module.exports

    const exports = super.requireModuleOrMock(from, name)
    if (!place?.file) places.get(from).set(name, this.locate(from, name))
    return exports
  }

  locate(from, name) {
    const id = this._resolver.getModuleID(this._virtualMocks, from, name, { conditions: this.cjsConditions })
    const isFile = !this._explicitShouldMock.get(id) && !this._resolver.isCoreModule(name)
    return { id, file: isFile ? this._resolveCjsModule(from, name) : undefined }
  }
}
