import { expect, test } from './journey'

const column = 'display: flex; flex-direction: column'
const growing = `${column}; flex-grow: 1`
const card = `
  <div style="${growing}" data-testid="card">
    <div style="${growing}; background: silver"><div style="height: 44px">Cash</div></div>
  </div>
  <div style="height: 20px; flex-shrink: 0">Below</div>`

const beside = (text: string, style = '') =>
  `<div style="display: flex; width: 100px"><div style="${style}">${text}</div><div>£250</div></div>`

test('the look at a page names what a phone would put elsewhere', async ({ page, appUrl }) => {
  await page.goto(appUrl)
  await page.waitForFunction(() => window.__lookAsPhone)
  let unlikeTheLast = 0
  for (const [content, lines] of [
    [`<div style="${column}">${card}</div>`, []],
    [
      `<div style="${column}; align-items: center">${card}</div>`,
      [
        expect.stringMatching(/: "Cash" \(testID "card"\) is 480 points high, not 44$/),
        expect.stringMatching(/: "Below" stands 436 points lower$/),
      ],
    ],
    [
      `<div style="${column}; position: relative; height: 100px; padding: 10px">
        <svg aria-label="Fade" style="position: absolute; inset: 0; width: auto; height: 100%"></svg>
      </div>`,
      [expect.stringMatching(/: "Fade" is 100 points high, not 120$/)],
    ],
    // A phone's text keeps its width, unless a style lets it shrink.
    [
      beside('Global growth and income'),
      expect.arrayContaining([expect.stringMatching(/: "£250" .* further right$/)]),
    ],
    [beside('Global growth and income', 'flex-shrink: 1'), []],
    // So does this one in a browser: it has no blank.
    [beside('Investments'), []],
  ] as const) {
    const found = await page.evaluate((inside) => {
      document.body.innerHTML = `<div id="root" style="display: flex; height: 500px"></div>`
      document.getElementById('root')!.innerHTML = inside
      return window.__lookAsPhone?.()
    }, `<i hidden>${unlikeTheLast++}</i><div style="${column}; flex: 1">${content}</div>`)
    expect(found).toEqual(lines)
  }
})
