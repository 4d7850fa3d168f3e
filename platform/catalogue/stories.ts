import type { Story } from '../../src/api/records'
import { yearOf } from '../days'
import type { Setting } from './setting'
import { document, picture } from './setting'

type Outline = Pick<Story, 'id' | 'group' | 'order'> & { button?: [text: string, link: string] }

const write = ({ id, group, order, button }: Outline, setting: Setting): Story => ({
  id,
  text: `Story ${id}`,
  group,
  order,
  image: { url: picture(setting, 'stories', `story-${id}`) },
  wideImage: id === 1 ? { url: picture(setting, 'banners', `story-${id}`) } : null,
  steps: [1, 2].map((step) => {
    const name = `story-${id}-step-${step}`
    const [text, link] = (step === 2 && button) || [null, null]
    return {
      header: `Story ${id}, step ${step}`,
      text: `What step ${step} of story ${id} has to say.`,
      image: { url: picture(setting, 'stories', name) },
      backgroundImage: { url: picture(setting, 'stories', `${name}-background`) },
      bottomImage: { url: picture(setting, 'banners', `${name}-bottom`) },
      actionButtonText: text,
      actionButtonUrl: link,
    }
  }),
})

/** By order, then the newest first. */
export const seedStories = (setting: Setting): Story[] => {
  const impact = `personalized-impact-link://?year=${yearOf(setting.today) - 1}`
  const outlines: Outline[] = [
    { id: 1, group: 'common', order: 1, button: ['Top up your ISA', 'topup-isa'] },
    { id: 2, group: 'common', order: 2, button: ['Transfer an ISA', 'transfer-isa'] },
    { id: 3, group: 'isa-promo-season-group-a', order: 3, button: ['See your impact', impact] },
    { id: 4, group: 'isa-promo-season-group-b', order: 3, button: ['See your impact', impact] },
    {
      id: 5,
      group: 'collection-popular-etfs',
      order: 1,
      button: ['Read the guide', document(setting, 'guide-to-etfs')],
    },
    { id: 6, group: 'collection-income', order: 2 },
    { id: 7, group: 'collection-self-selected', order: 1 },
  ]
  return outlines
    .map((outline) => write(outline, setting))
    .sort((first, second) => first.order - second.order || second.id - first.id)
}
