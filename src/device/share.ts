import { Share } from 'react-native'

interface Shared {
  link: string
  /** The title of the phone's dialog. */
  title: string
}

/** What the client does with a link that was offered isn't told. */
type Outcome = 'offered' | 'copied' | 'failed'

/** Offers a link to the phone's other apps. */
export const share = ({ link, title }: Shared): Promise<Outcome> =>
  Share.share({ message: link, url: link, title }, { dialogTitle: title }).then(
    () => 'offered',
    () => 'failed',
  )
