import { Share } from 'react-native'

export interface Shared {
  link: string
  /** The title of the phone's dialog. */
  title: string
}

/** Offers a link to the phone's other apps. What becomes of it isn't told. */
export const share = ({ link, title }: Shared): Promise<void> =>
  Share.share({ message: link, url: link, title }, { dialogTitle: title }).then(
    () => {},
    () => {},
  )
