import type { GetTransactionDetailQuery } from '@kuvo/shared-bff-util-documents'
import { isIconName } from '@kuvo/ui-icons'
import { AvatarColors, BannerTypes, ColorCategoryNames } from '@kuvo/ui-kit'

type Text = string | null | undefined

const oneOf =
  <Known extends string>(known: readonly Known[]) =>
  (text: Text) =>
    known.find((name) => name === text)

export const mapIconName = (text: Text) => (isIconName(text) ? text : undefined)
export const mapIconColor = oneOf(Object.values(ColorCategoryNames))
export const mapAvatarColor = oneOf(AvatarColors)
export const mapTagType = oneOf(BannerTypes)

type Look = GetTransactionDetailQuery['getTransactionDetail']['summary']['statusMetadata']

/** What the server chose, without what this version of the app can't draw. */
export const lookOf = (look: Look | undefined) => ({
  iconName: mapIconName(look?.iconName),
  iconColor: mapIconColor(look?.iconColor),
  avatarColor: mapAvatarColor(look?.avatarColor),
  tagType: mapTagType(look?.tagType),
})
