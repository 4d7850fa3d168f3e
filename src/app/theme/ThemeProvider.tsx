import type { ReactNode } from 'react'
import { useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { showLook, useDeviceLook } from '@/device'
import { AppActions, getAppTheme } from '@/store'
import type { ThemeChoice } from '@/theme'
import { DarkTheme, LightTheme, ThemeContext } from '@/theme'

/** Draws everything below it in the look that the client chose, or in the device's. */
export const ThemeProvider = ({ children }: { children: ReactNode }) => {
  const dispatch = useDispatch()
  const choice = useSelector(getAppTheme)
  const deviceLook = useDeviceLook()
  const look = choice === 'system' ? deviceLook : choice
  useLayoutEffect(() => showLook(choice), [choice])
  const setTheme = (value: ThemeChoice) => {
    dispatch(AppActions.setAppTheme(value))
  }
  return (
    <ThemeContext value={{ theme: look === 'dark' ? DarkTheme : LightTheme, setTheme }}>
      {children}
    </ThemeContext>
  )
}
