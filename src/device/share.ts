import { Platform, Share } from 'react-native'
import { scenes } from './scenes'

interface Shared {
  link: string
  /** The title of the phone's dialog. */
  title: string
}

/** "offered" doesn't say whether the client has sent the link: not every phone tells. */
type Outcome = 'offered' | 'copied' | 'failed'

/** Offers a link to the phone's other apps. An iPhone hands over the message and the address, Android the message. */
export const share = ({ link, title }: Shared): Promise<Outcome> =>
  Share.share(Platform.OS === 'ios' ? { url: link } : { message: link, title }, { dialogTitle: title })
    .finally(scenes.lookAway())
    .then(
      () => 'offered',
      () => 'failed',
    )
