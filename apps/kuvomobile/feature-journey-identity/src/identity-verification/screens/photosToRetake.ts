import { PhotoType } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'

/** Photos that may be asked for again, in the order in which they are taken. */
export const PhotosToRetake = [
  { id: PhotoType.Front, alias: 'front', icon: IconName.CedulaFront },
  { id: PhotoType.Back, alias: 'back', icon: IconName.CedulaBack },
  { id: PhotoType.Selfie, alias: 'selfie', icon: IconName.Selfie },
] as const
