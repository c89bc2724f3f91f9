import { PhotoType } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'
import type { TFunction } from 'i18next'

const cardIcons = [IconName.CedulaBack, IconName.Desk, IconName.LightningSlash]

const iconsOf = {
  [PhotoType.Front]: cardIcons,
  [PhotoType.Back]: cardIcons,
  [PhotoType.Selfie]: [IconName.UserCircleCheck, IconName.Eyeglasses, IconName.ScanSmiley],
}

const numbers = ['one', 'two', 'three'] as const

/** As the texts of a photo begin. */
export const textsOf = (photoType: PhotoType) =>
  `idv-authentication-photo.${photoType.toLowerCase() as Lowercase<PhotoType>}-photo` as const

/** What makes a good photo, in three lines. */
export const getPhotoInstructions = (t: TFunction<'feature-journey-identity'>, photoType: PhotoType) =>
  numbers.map((number, index) => ({
    icon: iconsOf[photoType][index] ?? IconName.Info,
    text: t(`${textsOf(photoType)}.instructions.${number}`),
  }))
