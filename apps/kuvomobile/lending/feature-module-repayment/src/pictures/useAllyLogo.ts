import { LendingPictures } from '.'

/** A store's logo, or the picture that stands for any store. */
export const useAllyLogo = (address?: string | null) => ({
  source: address ? { uri: address } : LendingPictures.DefaultAllyLogoImage,
  fallbackSource: LendingPictures.DefaultAllyLogoImage,
})
