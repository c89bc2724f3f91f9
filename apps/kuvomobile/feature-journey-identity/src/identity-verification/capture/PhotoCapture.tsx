/*
 * Takes one photo of a document or face and sees it through to sending. Three views take turns:
 * the live camera with its instructions, the review once there is a photo, and an error screen
 * when the camera fails. The path of the photo decides between camera and review, so clearing it
 * is how somebody takes another. The camera is asked for only after the instructions were read,
 * and the shutter works only after the camera has said that it is ready.
 */
import { IdentityVerificationHooks, setSelectedDocumentInIdv } from '@kuvo/feature-identity-verification'
import { PhotoType } from '@kuvo/shared-bff-util-documents'
import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import type { IdType } from '@kuvo/shared-state'
import { WINDOW_HEIGHT } from '@kuvo/ui-components'
import { SceneCloud } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { CameraFocusGuard, TakePhotoButton } from '@kuvo/util-camera'
import { StatusBar } from 'expo-status-bar'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useAbandoningSurvey } from '../abandoning/useAbandoningSurvey'
import { StatusScreen } from '../screens/StatusScreen'
import { CameraPhotoInstructions } from './CameraPhotoInstructions'
import { Container, InstructionsContainer } from './CaptureLayout'
import { type Camera, LiveCamera } from './LiveCamera'
import { Review } from './Review'
import { stepSettingsOf } from './stepSettings'
import { usePhotoInstructions } from './usePhotoInstructions'

interface PhotoCaptureProps {
  photoType: PhotoType
  /** The server has it. */
  onSent: () => void
}

/** From the instructions to a photo that has arrived. */
export function PhotoCapture({ photoType, onSent }: PhotoCaptureProps) {
  const { t } = useTranslation('feature-journey-identity')
  const dispatch = useDispatch()
  const instructions = usePhotoInstructions(photoType)
  const openSurvey = useAbandoningSurvey(photoType)
  // Only the first value shapes the settings. A later choice goes to the store through dispatch
  // and leaves the blueprints in their places.
  const chosen = IdentityVerificationHooks.useVerificationProcessSelector(
    ({ selectedDocumentVersionInIdv }) => selectedDocumentVersionInIdv,
  )
  // The order of the blueprints stays while somebody chooses among them.
  const [settings] = useState(() => stepSettingsOf(t, photoType, chosen))
  const camera = useRef<Camera>(null)
  const [isReady, setIsReady] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  // An empty string means that there is no photo, and the camera is shown.
  const [photoPath, setPhotoPath] = useState('')
  // Review calls the same hook for the sending; here only the removal of the file is needed.
  const { discardImage } = IdentityVerificationHooks.useUploadIdentityImage()

  // Back undoes one step: from the review to the camera, and from the camera to the survey.
  // Returning true marks the press as handled, so the screen is not simply popped.
  useBackHandlerRemover(() => {
    if (photoPath) setPhotoPath('')
    else openSurvey()
    return true
  })

  // Taken again, sent or left: nobody needs the file any longer.
  const discard = useEffectEvent(discardImage)
  // The cleanup holds the path it was made with: going from 'a.jpg' to '' discards 'a.jpg', and so
  // does unmounting. Without a photo there is no cleanup.
  useEffect(() => {
    if (photoPath) return () => discard(photoPath)
  }, [photoPath])

  async function takePhoto() {
    // Disables the shutter before the wait, so that a second press cannot start another photo.
    // After a success it stays disabled until the newly mounted camera reports ready.
    setIsReady(false)
    try {
      setPhotoPath((await camera.current?.takePhoto()) ?? '')
    } catch {
      // The camera was just taken away; it says when it is back.
      setIsReady(true)
    }
  }

  // Comes before the check for a failure, so a photo already taken can still be reviewed and sent.
  if (photoPath) {
    return <Review photo={{ path: photoPath, photoType }} onTakeAgain={() => setPhotoPath('')} onSent={onSent} />
  }
  if (hasFailed) return <CameraFailed onRetry={() => setHasFailed(false)} onLeave={openSurvey} />
  return (
    <Container>
      <StatusBar style="light" />
      <CameraFocusGuard>
        <LiveCamera
          ref={camera}
          isSelfie={photoType === PhotoType.Selfie}
          isWanted={instructions.areRead}
          onReady={() => setIsReady(true)}
          onFailure={() => setHasFailed(true)}
        />
      </CameraFocusGuard>
      <InstructionsContainer>
        <CameraPhotoInstructions
          currentStepSettings={settings}
          openInstructionsModal={instructions.open}
          setIdType={(typeName) => dispatch(setSelectedDocumentInIdv(typeName as IdType))}
        />
      </InstructionsContainer>
      <View style={styles.shutter}>
        <TakePhotoButton
          accessibilityLabel={t('idv-authentication-photo.take-photo')}
          disabledButton={!isReady}
          onPress={takePhoto}
        />
      </View>
    </Container>
  )
}

/**
 * Retrying clears the flag, which mounts a new LiveCamera; leaving goes through the survey like
 * the close button.
 */
function CameraFailed({ onRetry, onLeave }: { onRetry: () => void; onLeave: () => void }) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'idv-authentication-photo.no-camera' })
  return (
    <StatusScreen mark={<SceneCloud width={200} />} title={t('title')} subtitle={t('subtitle')}>
      <Button.Primary isFullWidth onPress={onRetry}>
        {t('retry')}
      </Button.Primary>
      <Button.Ghost isFullWidth onPress={onLeave}>
        {t('leave')}
      </Button.Ghost>
    </StatusScreen>
  )
}

/** The blueprint grows with the screen: on a short one the shutter moves down for it. */
const SHUTTER_BOTTOM = Math.min(40, Math.max(12, WINDOW_HEIGHT * 0.4 - 272))

/**
 * SHUTTER_BOTTOM keeps between 12 and 40. A window of 740 gives 296 - 272 = 24; one of 800 gives
 * 48 and is held at 40; one of 667 falls below zero and is raised to 12. With box-none the wide
 * strip beside the button does not block touches.
 */
const styles = StyleSheet.create({
  shutter: { position: 'absolute', left: 72, right: 72, bottom: SHUTTER_BOTTOM, zIndex: 20, pointerEvents: 'box-none' },
})
