// Fails on purpose. No run takes it by itself: `npm test` asks for it, to see that a failed test fails its run.
test('a failing test', () => {
  expect('passed').toBe('failed')
})
