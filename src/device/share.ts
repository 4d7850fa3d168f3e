import { Share } from 'react-native'
import { scenes } from './scenes'

interface Shared {
  link: string
  /** The title of the phone's dialog. */
  title: string
}

/** "offered" doesn't say whether the client has sent the link: not every phone tells. */
type Outcome = 'offered' | 'copied' | 'failed'

/** Offers a link to the phone's other apps. */
export const share = ({ link, title }: Shared): Promise<Outcome> =>
  Share.share({ message: link, url: link, title }, { dialogTitle: title })
    .finally(scenes.lookAway())
    .then(
      () => 'offered',
      () => 'failed',
    )
