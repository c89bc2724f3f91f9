/*
 * Shows the camera preview once permission is granted and otherwise sees to the permission. When
 * the camera is wanted and nothing is decided, it asks; when the answer is no, it navigates to the
 * screen for denied permissions. Until then it renders nothing.
 */
import { CameraDeviceSide, CameraPermissionStatus, CameraPreview, useCameraPermissions } from '@kuvo/util-camera'
import { FeatureIdentityVerificationRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentRef, type RefObject, useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'

export type Camera = ComponentRef<typeof CameraPreview>

interface LiveCameraProps {
  ref: RefObject<Camera | null>
  isSelfie: boolean
  /** Nobody is asked for their camera before they know what for. */
  isWanted: boolean
  onReady: () => void
  onFailure: () => void
}

/** The camera, once it is allowed; whoever refuses it learns what it is needed for. */
export function LiveCamera({ ref, isSelfie, isWanted, onReady, onFailure }: LiveCameraProps) {
  const navigation = useKuvoNavigation()
  const { currentPermissions, requestPermissions } = useCameraPermissions()

  // An effect event sees the current navigation and request function without making them
  // dependencies, so a new identity of either does not ask or navigate again.
  const follow = useEffectEvent(() => {
    if (!isWanted) return
    if (currentPermissions === CameraPermissionStatus.UNDETERMINED) void requestPermissions()
    if (currentPermissions === CameraPermissionStatus.DENIED) {
      navigation.navigate(FeatureIdentityVerificationRoutes.FEATURE_MODULE_IDENTITY_IDV_DENIED_PERMISSIONS)
    }
  })
  // Runs again when the permission changes: the request turns undetermined into denied, and the
  // second run then navigates.
  useEffect(() => follow(), [currentPermissions, isWanted])

  // isWanted only holds back the question. A camera that was allowed earlier is shown behind the
  // instructions at once.
  if (currentPermissions !== CameraPermissionStatus.GRANTED) return null
  return (
    <CameraPreview
      ref={ref}
      side={isSelfie ? CameraDeviceSide.FRONT : CameraDeviceSide.BACK}
      onReady={onReady}
      onFailure={onFailure}
      style={StyleSheet.absoluteFill}
    />
  )
}
