/** Tells the local platform what to do, or asks what it has seen. */
export const control = async (platform: string, method: string, what: string, body?: object) => {
  const response = await fetch(`${platform}/__control/${what}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  })
  if (!response.ok) throw new Error(`The platform refused ${method} ${what}: ${await response.text()}`)
  return response
}
