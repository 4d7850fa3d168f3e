import type { Story } from '../../src/api/records/content'
import { yearOf } from '../days'
import type { Setting } from './setting'
import { document, picture } from './setting'

type Outline = Pick<Story, 'id' | 'text' | 'group' | 'order'> & {
  /** Names the pictures. */
  subject: string
  steps: [header: string, text: string][]
  /** Of the last step. */
  button?: [text: string, link: string]
}

const write = ({ subject, steps, button, ...outline }: Outline, setting: Setting): Story => ({
  ...outline,
  image: { url: picture(setting, 'tiles', subject) },
  wideImage: outline.id === 1 ? { url: picture(setting, 'banners', subject) } : null,
  steps: steps.map(([header, text], place) => {
    const [actionButtonText, actionButtonUrl] = (place === steps.length - 1 && button) || [null, null]
    return {
      header,
      text,
      image: { url: picture(setting, 'banners', subject) },
      backgroundImage: { url: picture(setting, 'skies', subject) },
      bottomImage: { url: picture(setting, 'hills', subject) },
      actionButtonText,
      actionButtonUrl,
    }
  }),
})

/** By order, then the newest first. */
export const seedStories = (setting: Setting): Story[] => {
  const impact: Pick<Outline, 'order' | 'steps' | 'button'> = {
    order: 3,
    steps: [
      [
        'Your money has been busy',
        'The companies in your ETFs build, hire and invent. A small part of it is yours.',
      ],
      ['See your share', 'We have worked out what your savings were part of last year.'],
    ],
    button: ['See your impact', `personalized-impact-link://?year=${yearOf(setting.today) - 1}`],
  }
  const outlines: Outline[] = [
    {
      id: 1,
      text: 'Your ISA allowance',
      group: 'common',
      order: 1,
      subject: 'allowance',
      steps: [
        ['£20,000 a year, free of tax', 'What you pay into your ISA can grow without any UK tax on it.'],
        [
          'Use it by 5 April',
          'The allowance starts anew each tax year. What is left of the old one is gone.',
        ],
      ],
      button: ['Top up your ISA', 'topup-isa'],
    },
    {
      id: 2,
      text: 'Old ISAs',
      group: 'common',
      order: 2,
      subject: 'old-isas',
      steps: [
        ['ISAs here and there?', 'Bring them together, and see at a glance how your savings are doing.'],
        ['They stay free of tax', 'Tell us who holds your ISA. Your provider and we do the rest.'],
      ],
      button: ['Transfer an ISA', 'transfer-isa'],
    },
    { id: 3, text: 'Impact', group: 'isa-promo-season-group-a', subject: 'impact', ...impact },
    { id: 4, text: 'Impact', group: 'isa-promo-season-group-b', subject: 'impact', ...impact },
    {
      id: 5,
      text: 'Why so popular?',
      group: 'collection-popular-etfs',
      order: 1,
      subject: 'popular',
      steps: [
        ['One ETF, many companies', 'With a single purchase you own a part of hundreds of businesses.'],
        ['Easy to compare', 'Each page shows what an ETF costs, holds and has returned.'],
      ],
      button: ['Read the guide', document(setting, 'guide-to-etfs')],
    },
    {
      id: 6,
      text: 'Paid to wait',
      group: 'collection-income',
      order: 2,
      subject: 'income',
      steps: [
        [
          'ETFs that pay you',
          'Some pass on what their companies and bonds pay out, up to four times a year.',
        ],
        [
          'Spend it or invest it',
          'Income arrives as cash in your portfolio. What happens next is up to you.',
        ],
      ],
    },
    {
      id: 7,
      text: 'How we choose',
      group: 'collection-self-selected',
      order: 1,
      subject: 'ready-made',
      steps: [
        [
          'A whole portfolio at once',
          'Each one spreads your money over shares and bonds from all over the world.',
        ],
        ['Pick by how you feel', 'More shares can bring more growth, and deeper falls on the way.'],
      ],
    },
  ]
  return outlines
    .map((outline) => write(outline, setting))
    .sort((first, second) => first.order - second.order || second.id - first.id)
}
