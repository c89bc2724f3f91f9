/*
 * Makes one capture screen for each photo type. All three hand over to the same polling start once
 * PhotoCapture reports the photo as sent, so none of them chooses the next screen itself.
 */
import { useIdentityVerificationContext } from '@kuvo/feature-identity-verification'
import { PhotoType } from '@kuvo/shared-bff-util-documents'
import { PhotoCapture } from '../capture/PhotoCapture'

const screenOf = (photoType: PhotoType) =>
  function PhotoScreen() {
    const { startIdentityVerificationPolling } = useIdentityVerificationContext()
    return <PhotoCapture photoType={photoType} onSent={startIdentityVerificationPolling} />
  }

export const IdvFrontPhoto = screenOf(PhotoType.Front)
export const IdvBackPhoto = screenOf(PhotoType.Back)
export const IdvSelfiePhoto = screenOf(PhotoType.Selfie)
