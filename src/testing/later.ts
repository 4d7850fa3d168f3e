/** Acts as if so many seconds had passed, without waiting for them. */
export const later = async <Result>(seconds: number, act: () => PromiseLike<Result>) => {
  const now = Date.now
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + seconds * 1000)
  try {
    return await act()
  } finally {
    clock.mockRestore()
  }
}
