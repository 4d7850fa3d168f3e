import type { NavigationState } from '@react-navigation/native'
import { CommonActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { navigationRef } from '@/services'

const remove = (stack: NavigationState, key: string) => {
  const routes = stack.routes.filter((route) => route.key !== key)
  navigationRef.dispatch({
    ...CommonActions.reset({ ...stack, routes, index: routes.length - 1 }),
    target: stack.key,
  })
}

/** Removes a finished screen from its stack as soon as another screen covers it. */
export const useLeaveStack = (isDone: boolean) => {
  const navigation = useNavigation()
  const { key } = useRoute()
  const isFocused = useIsFocused()

  useEffect(() => {
    const stack = navigation.getState()
    if (!isDone || isFocused || !stack) return
    if (stack.routes.length > 1) return remove(stack, key)
    // The next journey has a stack of its own: this one would stay there empty.
    const root = navigationRef.getRootState()
    const holder = root?.routes.find(({ state }) => state?.key === stack.key)
    if (root && holder) remove(root, holder.key)
  }, [isDone, isFocused])
}
