import { useState } from 'react'
import { pictureCopies } from './pictureCopies'
import type { SmallImage as phone, SmallImageProps } from './SmallImage'

const Img = ({ uri, label, size, onLoad, onError }: SmallImageProps) => {
  // Looked up once: when a copy is made later, this picture has loaded already.
  const [copy] = useState(() => pictureCopies.find(uri))
  const [hasFailed, setHasFailed] = useState(false)
  const handleLoad = () => {
    pictureCopies.noteLoad(uri)
    onLoad()
  }
  const handleError = () => {
    setHasFailed(true)
    onError()
  }
  if (hasFailed) return null
  return (
    <img
      loading={copy ? 'eager' : 'lazy'}
      src={copy ?? uri}
      alt={label}
      onLoad={handleLoad}
      onError={handleError}
      style={{ position: 'relative', width: size, height: size, objectFit: 'contain' }}
    />
  )
}

/** A plain `img`, because the picture library's component would be drawn three times for each row. */
export const SmallImage: typeof phone = (props: SmallImageProps) => <Img key={props.uri} {...props} />
