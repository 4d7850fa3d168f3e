/** Adds lines to a native file after a place that it must have; once, however often the project is generated. */
module.exports = (place, lines) => (mod) => {
  const { contents } = mod.modResults
  if (!place.test(contents)) throw new Error(`Nothing in the native project matches ${place}`)
  if (!contents.includes(lines)) mod.modResults.contents = contents.replace(place, (found) => found + lines)
  return mod
}
