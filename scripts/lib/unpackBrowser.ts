/** Unpacks the browser that a package ships for Linux on x64 into the temporary folder, if it isn't there yet. */
export const unpackBrowser = async () => {
  // Only under this name does the package unpack the system libraries that a bare computer lacks.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x'
  const { default: chromium } = await import('@sparticuz/chromium')
  return chromium.executablePath()
}
