import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { NotificationSetting } from '@/api'

interface NotificationState {
  /** The client's settings: type -> whether switched on. */
  notifications: Partial<Record<NotificationSetting['type'], boolean>>
  /** The box on the login form was ticked; the setting is sent once the client is signed in. */
  promoNotificationsAgreedAtLogin: boolean
}

const initialState: NotificationState = {
  notifications: {},
  promoNotificationsAgreedAtLogin: false,
}

export const { reducer, actions: NotificationActions } = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    setNotifications: (state, { payload }: PayloadAction<{ notifications: NotificationSetting[] }>) => {
      for (const { type, enabled } of payload.notifications) state.notifications[type] = enabled
    },
    setNotification: (state, { payload }: PayloadAction<NotificationSetting>) => {
      state.notifications[payload.type] = payload.enabled
    },
    setPromoNotificationsAgreedAtLogin: (state, { payload }: PayloadAction<boolean>) => {
      state.promoNotificationsAgreedAtLogin = payload
    },
  },
})
