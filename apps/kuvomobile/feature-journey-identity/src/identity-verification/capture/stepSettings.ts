import { PhotoType } from '@kuvo/shared-bff-util-documents'
import { IdType } from '@kuvo/shared-state'
import type { TFunction } from 'i18next'
import type { ComponentType } from 'react'
import {
  BackOfNewCard,
  BackOfOldCard,
  type BlueprintProps,
  FaceBlueprint,
  FrontOfNewCard,
  FrontOfOldCard,
} from './blueprints'

export interface BlueprintImage {
  source: ComponentType<BlueprintProps>
  testID: string
  buttonText: string
  ampli?: { typeName?: string }
}

export interface StepSettings {
  title: string
  subtitle: string
  photoType: PhotoType
  images: BlueprintImage[]
  /** Whether the person may choose among the pictures. */
  mirrorImage: boolean
  selectedDocumentVersion: IdType
}

const cards = {
  [PhotoType.Front]: { [IdType.CEDULA_AMARILLA]: FrontOfOldCard, [IdType.CEDULA_DIGITAL]: FrontOfNewCard },
  [PhotoType.Back]: { [IdType.CEDULA_AMARILLA]: BackOfOldCard, [IdType.CEDULA_DIGITAL]: BackOfNewCard },
}

/** What the camera’s screen shows for a photo. The card that was chosen last comes first. */
export function stepSettingsOf(
  t: TFunction<'feature-journey-identity'>,
  photoType: PhotoType,
  selectedDocumentVersion: IdType,
): StepSettings {
  const side = photoType.toLowerCase() as Lowercase<PhotoType>
  const texts = {
    title: t(`idv-authentication-photo.${side}-photo.camera.title`),
    subtitle: t(`idv-authentication-photo.${side}-photo.camera.subtitle`),
    photoType,
    selectedDocumentVersion,
  }
  if (photoType === PhotoType.Selfie) {
    return { ...texts, images: [{ source: FaceBlueprint, testID: 'selfie', buttonText: '' }], mirrorImage: false }
  }
  const versions = [IdType.CEDULA_AMARILLA, IdType.CEDULA_DIGITAL]
  const images = versions
    .sort((one, other) => Number(other === selectedDocumentVersion) - Number(one === selectedDocumentVersion))
    .map((version) => ({
      source: cards[photoType][version],
      testID: `${side}-${version}`,
      buttonText: t(`idv-authentication-photo.versions.${version}`),
      ampli: { typeName: version },
    }))
  return { ...texts, images, mirrorImage: true }
}
