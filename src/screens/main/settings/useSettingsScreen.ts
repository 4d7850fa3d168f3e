/*
 * Builds the rows of the settings menu, grouped in sections, with a title, an icon and a press for
 * each row. The client and the portfolios in the store decide the visible flags, and getVisible
 * then filters each section. Rows without a flag depend on no condition. A press leads to a
 * screen, except for the important documents, whose handler comes from useBrimvaleLinks.
 */
import { useAppSelector } from '@/hooks'
import { navigate } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import {
  getClient,
  getManagedPortfolios,
  getPortfolios,
  isClientBusiness,
  isClientRegistered,
  isHidden,
} from '@/store'
import { getVisible } from '../MenuRow'
import { canHaveFees } from './fees/canHaveFees'

export const useSettingsScreen = () => {
  const client = useAppSelector(getClient)
  // The Fees and Hidden portfolios rows test this list with some, so one matching portfolio is
  // enough to show them, and an empty list turns both off.
  const portfolios = useAppSelector(getPortfolios)
  const managedPortfolios = useAppSelector(getManagedPortfolios)
  const { handlePressOnImportantDocuments } = useBrimvaleLinks()
  const isRegistered = isClientRegistered(client)
  // Being a business isn't enough: a business client who isn't registered gets false here, and so
  // sees neither of the two business rows.
  const isBusiness = isRegistered && isClientBusiness(client)
  return {
    generalSections: getVisible([
      { title: 'Login Settings', icon: 'login', onPress: () => navigate('Entities', 'LoginSettingsScreen') },
      {
        title: 'Notifications',
        icon: 'notifications',
        onPress: () => navigate('Entities', 'NotificationsScreen'),
      },
      { title: 'Appearance', icon: 'appearance', onPress: () => navigate('Entities', 'AppearanceScreen') },
    ]),
    fundingSections: getVisible([
      {
        title: 'Linked banks & Savings Plans',
        icon: 'bank',
        visible: isRegistered,
        onPress: () => navigate('Entities', 'FundingScreen'),
      },
      {
        title: 'Fees',
        icon: 'funds',
        visible: portfolios.some(canHaveFees),
        onPress: () => navigate('Entities', 'FeesScreen'),
      },
    ]),
    businessSections: getVisible([
      {
        title: 'Business Info',
        icon: 'businessInfo',
        visible: isBusiness,
        onPress: () => navigate('Entities', 'BusinessInfoScreen'),
      },
      {
        title: 'Directors & Shareholders',
        icon: 'usersGroup',
        visible: isBusiness,
        onPress: () => navigate('Entities', 'DirectorsAndShareholdersScreen'),
      },
    ]),
    portfolioSections: getVisible([
      {
        title: 'Managed portfolios',
        icon: 'list',
        visible: managedPortfolios.length > 0,
        onPress: () => navigate('Entities', 'PortfoliosScreen'),
      },
      {
        title: 'Hidden portfolios',
        icon: 'eyeHidden',
        visible: portfolios.some(isHidden),
        // The list of hidden portfolios is taken when that screen mounts, while this flag follows
        // the store: once the last hidden one is shown again, the row goes.
        onPress: () => navigate('Entities', 'HiddenPortfoliosScreen'),
      },
    ]),
    informationSections: getVisible([
      { title: 'Important documents', icon: 'document', onPress: handlePressOnImportantDocuments },
    ]),
  }
}
