/*
 * Looks up a handwritten list of picture paths and icon names in both looks and checks that they
 * resolve and draw. Further tests cover lookups that must give nothing and pictures that both
 * looks share. The lists are plain strings, so the compiler does not compare them with the picture
 * sets: renaming or removing a listed picture fails here, but a new one is tested only once it is
 * added to a list.
 */
import { render } from '@testing-library/react-native'
import { DarkTheme, LightTheme } from '../ThemeContext'
import { getIcon, getPicture } from './getPicture'
import { PictureView } from './PictureView'

/**
 * The checkbox and the radio button have to offer the same states, so they share this list.
 */
const selection = 'activeDisabled defaultDisabled active default pressed error'

/**
 * Maps a group's path to the names in it. The names are split at single spaces, so a double space
 * or a line break would produce a wrong path.
 */
const pictures: Record<string, string> = {
  'components.chart': 'dashed',
  'components.checkbox': selection,
  'components.digitKeyboard': 'face fingerprint',
  'components.featuredPartner': 'globalx hanetf',
  'components.filter': 'cross arrowDown',
  'components.inputField': 'clearText arrowDown',
  'components.isaSheet': 'isa',
  'components.logo': 'emptyLogo',
  'components.portfolioType': 'diy managed',
  'components.radioButton': selection,
  'components.review': 'thumbsUp trustPilot zendesk',
  'components.savingsPlanBanner': 'cross lumpSum savingsPlan',
  'components.search': 'cross loupe',
  'components.securityLabels': 'acc dist esg hedged ter',
  'components.sippSheet': 'sipp',
  'components.sort': 'cross arrowDown asc desc',
  'navigation.header': 'backButton',
  'navigation.tabBar.dashboard': 'active inactive',
  'navigation.tabBar.etfrange': 'active inactive',
  'navigation.tabBar.[menu]': 'active inactive',
  'screens.flows.addFunds': 'instantBankTransfer manualBankTransfer recurringPayment',
  'screens.flows.auth.about': 'phone gradient diy managed',
  'screens.flows.auth.twoFactor': 'logo',
  'screens.flows.auth.welcome': 'arrow croudcube croudfunding',
  'screens.flows.claimBonus': 'new claiming claimed boxUp',
  'screens.flows.directDebit': 'logo',
  'screens.flows.permissions': 'marketingNotifications',
  'screens.flows.questionnaire': 'new',
  'screens.flows.registration.bankStatement': 'phone',
  'screens.flows.registration.documents': 'selfie passport address',
  'screens.flows.registration.uploading': 'photoFailed photoUploaded update',
  'screens.flows.savingsPlan': 'icon',
  'screens.flows.securityCollection': 'externalLink expandArrow',
  'screens.flows.sippTransfer': 'vanguard',
  'screens.flows.twoFactor': 'phone envelope safeAndSecure textMessage',
  'screens.flows.yearlyReview': 'arrow',
  'screens.main.etfRange': 'managedPortfolio',
  'screens.main.portfolio': 'selfSelectedBanner',
  'screens.main.portfolio.diy': 'chart',
  'screens.main.referral': 'header content',
}

/**
 * These names are split at any run of whitespace, which lets a list wrap over lines. A list must
 * still not begin or end with whitespace, or an empty name would join it.
 */
const icons: Record<number, string> = {
  16: `arrowAngle arrowDown arrowRight arrowUp check clock close delete document info logo minus pieChart plus
    question steps time successPrimary successSecondary attentionOrange`,
  24: `appearance arrowDown arrowInCircle arrowUp info bank businessInfo camera clock close copy document down edit
    eyeClosed eyeHidden eyeOpen folder funds gallery giftProfile gift help list login logout more notifications
    pieChart plus plusInCircle question refresh reports share settings time trash up userProfile user usersGroup
    attentionGreen attentionOrange attentionWhite success`,
  32: 'clock gift pound warning',
  48: 'flag attentionGreen warning warningCirclePrimary',
  64: `check clock face fingerprint pdf transferISA warningCircle clockWait spinner stop success warning`,
  80: 'business personal tfa tfaDisable tfaWarning question stop success warning',
  104: 'openBanking pieChart',
}

/**
 * Joins group and name: "components.chart" with "dashed" gives "components.chart.dashed". "logo"
 * is added by hand because it lies at the top level, in no group.
 */
const paths = [
  'logo',
  ...Object.entries(pictures).flatMap(([group, keys]) => keys.split(' ').map((key) => `${group}.${key}`)),
]
/**
 * Object.entries turns the sizes into strings, and Number turns them back, so that they can be
 * compared with a width below. "as const" keeps each pair a tuple of number and string.
 */
const iconKeys = Object.entries(icons).flatMap(([size, names]) =>
  names.split(/\s+/).map((name) => [Number(size), name] as const),
)

// The first item of a row fills the %s in the title; the second is the theme handed to the
// lookups.
describe.each([
  ['light', LightTheme],
  ['dark', DarkTheme],
])('in the %s look', (_, theme) => {
  it('draws every picture', () => {
    for (const path of paths) {
      const source = getPicture(path, theme)
      // The path stands on both sides only so that a failure in the loop tells which picture it
      // was. This check must come before the drawing, because PictureView accepts a missing source
      // and would render an empty view.
      expect([path, source]).toEqual([path, expect.objectContaining({ width: expect.any(Number) })])
      // Looks for a failed calculation inside path text, where a template string turns it into
      // "NaN" or "undefined". Properties that are themselves undefined do not trip it, since
      // JSON.stringify leaves them out.
      expect(JSON.stringify(render(<PictureView source={source} />).toJSON())).not.toMatch(/NaN|undefined/)
    }
  })

  it('draws every icon', () => {
    for (const [size, name] of iconKeys) {
      // A missing icon gives undefined in place of the width, and the size and name in the array
      // tell which one failed. An icon drawn with the pen of another size fails too.
      expect([size, name, getIcon(size, name, theme)?.width]).toEqual([size, name, size])
    }
  })
})

it('gives nothing for a group, an unknown key and a name that another size has', () => {
  // The path ends at a group, an object without a drawing.
  expect(getPicture('components.checkbox', LightTheme)).toBeUndefined()
  // One step too far: the React element is an object, but has no drawing of its own.
  expect(getPicture('components.checkbox.active.drawing', LightTheme)).toBeUndefined()
  // Objects inherit "constructor", so this passes only because the lookup accepts own keys alone.
  expect(getPicture('constructor', LightTheme)).toBeUndefined()
  // Sizes 24, 64 and 80 have this name, but size 16 does not.
  expect(getIcon(16, 'success', LightTheme)).toBeUndefined()
  expect(getIcon(24, '', LightTheme)).toBeUndefined()
})

it('shows each look its own picture, but for those that both share', () => {
  // Compares identity and not appearance. A picture found in TemplatePictures is returned before
  // the look is considered, so both calls give the same object.
  const isShared = (path: string) => getPicture(path, LightTheme) === getPicture(path, DarkTheme)
  expect(isShared('screens.flows.twoFactor.envelope')).toBe(true)
  expect(isShared('screens.flows.twoFactor.phone')).toBe(false)
})
