import { Image } from 'expo-image'

export interface SmallImageProps {
  uri: string
  /** Screen readers skip a picture with an empty label. */
  label: string
  /** The side of the square that it is fitted into. */
  size: number
  onLoad: () => void
  onError: () => void
}

/** A picture that a long list may show again and again, such as a logo. */
export const SmallImage = ({ uri, label, size, onLoad, onError }: SmallImageProps) => (
  <Image
    source={uri}
    // Otherwise a phone shows the old picture until the new one has loaded.
    recyclingKey={uri}
    accessibilityLabel={label}
    contentFit="contain"
    cachePolicy="memory-disk"
    onLoad={onLoad}
    onError={onError}
    style={{ width: size, height: size }}
  />
)
