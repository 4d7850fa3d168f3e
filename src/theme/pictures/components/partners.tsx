import { Circle, Path, Rect } from 'react-native-svg'
import { LightColors } from '../../colors/LightColors'
import { picture } from '../PictureSource'

/** Backgrounds of partner pages, the same in both looks: quiet shapes that a title can stand on. */
export const featuredPartner = () => ({
  globalx: picture(
    375,
    200,
    <>
      <Rect width={375} height={200} fill={LightColors.violet} />
      {[150, 112, 74, 36].map((r, index) => (
        <Circle key={r} cx={318} cy={64} r={r} fill={LightColors.sand} fillOpacity={0.12 + index * 0.1} />
      ))}
      <Path
        d="M168 64h300M318-86v300M318-86c-58 90-58 210 0 300M318-86c58 90 58 210 0 300"
        fill="none"
        stroke={LightColors.contentOnColorWhite}
        strokeOpacity={0.35}
        strokeWidth={1.5}
      />
    </>,
  ),
  hanetf: picture(
    375,
    200,
    <>
      <Rect width={375} height={200} fill={LightColors.primaryBlue} />
      <Path d="M0 200V150L95 98l80 34 96-84 104 46v106Z" fill={LightColors.teal} fillOpacity={0.45} />
      <Path d="M0 200v-22l110-40 86 26 92-58 87 34v60Z" fill={LightColors.blue} fillOpacity={0.5} />
      <Circle cx={318} cy={36} r={16} fill={LightColors.outstandingDefault} />
    </>,
  ),
})
