import { navigate } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { getVisible } from '../MenuRow'

export const useSettingsScreen = () => {
  const { handlePressOnImportantDocuments } = useBrimvaleLinks()
  return {
    generalSections: getVisible([
      { title: 'Login Settings', icon: 'login', onPress: () => navigate('Entities', 'LoginSettingsScreen') },
    ]),
    informationSections: getVisible([
      { title: 'Important documents', icon: 'document', onPress: handlePressOnImportantDocuments },
    ]),
  }
}
