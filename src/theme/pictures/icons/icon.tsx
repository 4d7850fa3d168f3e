import { Path } from 'react-native-svg'
import type { PictureSource } from '../PictureSource'
import { picture } from '../PictureSource'

export type IconPaths = {
  /** The body of the thing, in a faint shade of the icon's colour. */
  soft?: string
  /** The outline, drawn with the pen of the icon's size. */
  line?: string
  solid?: string
}

/** The pen for icons of one size: all of them share its width and its round ends. */
export const iconPen =
  (size: number, strokeWidth: number) =>
  ({ soft, line, solid }: IconPaths): PictureSource =>
    picture(
      size,
      size,
      <>
        {soft && <Path d={soft} fill="currentColor" fillOpacity={0.16} />}
        {line && (
          <Path
            d={line}
            fill="none"
            stroke="currentColor"
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
        {solid && <Path d={solid} fill="currentColor" fillRule="evenodd" />}
      </>,
    )
