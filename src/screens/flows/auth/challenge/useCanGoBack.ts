import { useNavigationState, useRoute } from '@react-navigation/native'

/** False on the screen with which the second step begins. */
export const useCanGoBack = () => {
  const { key } = useRoute()
  return useNavigationState(({ routes }) => routes[0]?.key !== key)
}
