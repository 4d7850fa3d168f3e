import type { ApiResponse } from '@/api'
import { ClientApi, isRefusal, TokenService } from '@/api'
import { NotificationService, session } from '@/services'
import type { useIO } from '../io/useIO'

export interface NewPassword {
  old_password: string
  new_password: string
  confirm_password: string
}

/**
 * The new password of a try without a clear answer, for whichever screen tries again. A secret, so it gets no note on
 * the disk.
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
    let hasFailed = false
    return runIO<unknown, unknown>(
      () => ClientApi.changePassword(old_password, new_password, confirm_password),
      {
        explainsRefusals: true,
        lookAgain: async (response) => {
          hasFailed = isRefusal(response)
          // A second try may be refused just because the first has got through.
          if (hasFailed && unanswered !== new_password) return undefined
          unanswered = new_password
          const isChanged = await TokenService.isPassword(new_password)
          hasFailed = isChanged === false && response.status !== undefined
          // Each wrong password brings the login closer to being blocked.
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
