import type { Day } from '../../src/api/records/common'

/** What the seeds depend on. */
export interface Setting {
  origin: string
  today: Day
}

type PictureKind = 'logos' | 'icons' | 'tiles' | 'banners' | 'skies' | 'hills' | 'avatars'

/** Address of a picture; each is drawn from its name when it is asked for. */
export const picture = ({ origin }: Pick<Setting, 'origin'>, kind: PictureKind, name: string) =>
  `${origin}/assets/${kind}/${name}.svg`

export const document = ({ origin }: Pick<Setting, 'origin'>, name: string) =>
  `${origin}/documents/${name}.pdf`
