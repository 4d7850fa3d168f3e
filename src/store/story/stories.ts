import type { Story as ContentStory } from '@/api'
import { prefetchImages } from '@/services'
import type { Story } from './slice'

/** What the content service has no value for is null there, and absent here. */
const given = <Value>(value: Value | null | undefined) => value ?? undefined

/** A record of the content service as the app keeps it. */
export const toStory = ({ id, text, group, image, wideImage, steps }: ContentStory): Story => ({
  id,
  text,
  group,
  image: given(image?.url),
  wideImage: given(wideImage?.url),
  steps: (steps ?? []).map((step) => ({
    header: given(step.header),
    text: given(step.text),
    image: given(step.image?.url),
    backgroundImage: given(step.backgroundImage?.url),
    bottomImage: given(step.bottomImage?.url),
    actionButtonText: given(step.actionButtonText),
    actionButtonUrl: given(step.actionButtonUrl),
  })),
})

export const prefetchStoryImages = (stories: Story[]) =>
  prefetchImages(
    stories.flatMap(({ image, wideImage, steps }) => [
      image,
      wideImage,
      ...steps.flatMap((step) => [step.image, step.backgroundImage, step.bottomImage]),
    ]),
  )
