import type { ApiResponse } from '@/api'
import { ClientApi, TokenService } from '@/api'
import { NotificationService, session } from '@/services'
import type { useIO } from '../io/useIO'

export interface NewPassword {
  old_password: string
  new_password: string
  confirm_password: string
}

/**
 * The new password of the last try that got no clear answer. Kept here, so that the next try knows it on any screen;
 * as a secret it must not be noted on the disk.
 */
let unanswered: string | undefined

session.onEnd(() => {
  unanswered = undefined
})

const showRefusal = ({ data }: ApiResponse<unknown>) => {
  const { old_password: reasons } = (data ?? {}) as { old_password?: string[] }
  NotificationService.showError(reasons?.[0] ?? 'Password change failed')
}

export const usePasswordChange = ({ runIO }: ReturnType<typeof useIO>) => {
  const changePasswordIO = ({ old_password, new_password, confirm_password }: NewPassword) => {
    let hasFailed = true
    return runIO<unknown, unknown>(
      () => ClientApi.changePassword(old_password, new_password, confirm_password),
      {
        explainsRefusals: true,
        isRepeat: unanswered === new_password,
        lookAgain: async (response) => {
          unanswered = new_password
          const isChanged = await TokenService.isPassword(new_password)
          hasFailed = isChanged === false && response.status !== undefined
          // The next try must not check this password again: each wrong one brings the login closer to being blocked.
          if (hasFailed) unanswered = undefined
          return isChanged || undefined
        },
        onFailure: (response) => {
          if (hasFailed) showRefusal(response)
        },
      },
    )
  }

  return { changePasswordIO }
}
