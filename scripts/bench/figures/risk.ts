import { reachPlan, riskSlider } from '../../../e2e/plan'
import { measureDrag } from '../measureDrag'
import { openSignedIn } from '../pages'
import { heading, ms, print } from '../print'
import type { Figure } from '../runFigures'

/** On the plan of a new portfolio, whose form, allocation and projection follow the slider. */
export const risk: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const page = await openSignedIn(await newPhone(), url)
  await reachPlan(page)
  const milliseconds = await measureDrag(riskSlider(page))
  heading('Moving the risk slider, processor slowed fourfold')
  print('One frame', ms(milliseconds, 1), 'a frame lasts 16.7 ms')
}
