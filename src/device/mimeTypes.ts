const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  heic: 'image/heic',
  webp: 'image/webp',
  pdf: 'application/pdf',
}

/** The type by the extension of an address; one without an extension is a photo. */
export const getMimeType = (address: string) => {
  const extension = /\.(\w+)(?:[?#].*)?$/.exec(address)?.[1]?.toLowerCase() ?? ''
  return types[extension] ?? 'image/jpeg'
}

export const getExtension = (type: string) =>
  Object.keys(types).find((extension) => types[extension] === type) ?? 'jpg'
