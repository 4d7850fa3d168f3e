import { CommonActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'

/** Takes a screen that has done its work out of its stack, as soon as another one lies on it there. */
export const useLeaveStack = (isDone: boolean) => {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isFocused = useIsFocused()

  useEffect(() => {
    const stack = navigation.getState()
    if (!isDone || isFocused || !stack || stack.routes.at(-1)?.key === key) return
    const routes = stack.routes.filter((route) => route.key !== key)
    navigation.dispatch({
      ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
      target: stack.key,
    })
  }, [isDone, isFocused])
}
