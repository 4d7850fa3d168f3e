import { useEffect, useState } from 'react'
import type { IOResult } from '@/api'
import { attempt, defaultErrorMessage, forgotten } from '@/api'
import { keptPhotos } from '@/device'
import { uploadPhoto, useAppStore } from '@/hooks'
import { NotificationService, session } from '@/services'
import { AppActions, getOnFido, getOnFidoPhoto } from '@/store'
import type { StepProps } from '../StepProps'
import { useValidityReport } from '../useValidityReport'

interface Options extends Pick<StepProps, 'onValidationStatusChange' | 'onEdit'> {
  /** Under these two the photo is stored. */
  type: string
  side: string
  /** What the service may find wrong with it, by its code. */
  faults: Record<string, string>
  send: (token: string, fileUri: string) => Promise<IOResult<unknown>>
  onAccepted: () => unknown
}

/** One photo for the identity service: taken, kept over a restart, and sent. */
export const useCapture = ({
  type,
  side,
  faults,
  send,
  onAccepted,
  onValidationStatusChange,
  onEdit,
}: Options) => {
  const { dispatch, getState } = useAppStore()
  const [address] = useState(() => getOnFidoPhoto(getState(), type, side))
  // Undefined while a stored photo loads.
  const [photo, setPhoto] = useState<string | null | undefined>(address ? undefined : null)
  const [isCameraVisible, setIsCameraVisible] = useState(false)
  const [detectionErrorMessage, setDetectionErrorMessage] = useState<string>()
  const [isIO, setIsIO] = useState(false)
  useValidityReport(Boolean(photo), onValidationStatusChange)

  useEffect(() => {
    if (address) attempt(() => keptPhotos.load(address)).then((uri) => setPhoto(uri ?? null))
  }, [address])

  const handleTakePhoto = async (taken: string) => {
    const isSignedOut = session.watch()
    setDetectionErrorMessage(undefined)
    setPhoto(taken)
    onEdit()
    const uri = await attempt(() => keptPhotos.keep(taken))
    if (uri && !isSignedOut()) dispatch(AppActions.setOnFidoPhoto({ uri, type, side }))
  }

  const handleContinue = async () => {
    if (!photo) return
    setIsIO(true)
    const { error } = await uploadPhoto(
      photo,
      (fileUri) => send(getOnFido(getState())?.token ?? '', fileUri),
      {
        size: { height: 1080 },
        showError: false,
      },
    )
    setIsIO(false)
    if (!error) await onAccepted()
    else if (Object.hasOwn(faults, error.code)) setDetectionErrorMessage(faults[error.code])
    else if (error !== forgotten) NotificationService.showError(defaultErrorMessage)
  }

  return {
    photo,
    isIO,
    isCameraVisible,
    detectionErrorMessage,
    showCamera: () => setIsCameraVisible(true),
    closeCamera: () => setIsCameraVisible(false),
    handleTakePhoto,
    handleUnreadablePhoto: () => setPhoto(null),
    handleContinue,
  }
}

export type Capture = ReturnType<typeof useCapture>
