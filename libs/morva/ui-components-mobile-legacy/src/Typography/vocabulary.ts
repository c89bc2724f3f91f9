/*
 * Offers the text variants and colours as values and as types of the same name. The variants
 * follow the theme package's list, while the colours are chosen here.
 */
import { type TypographyVariantName, typographyVariantNames } from '@kuvo/ui-theme'
import { enumerationOf } from '../foundations/enumerationOf'

export const TypographyVariant = enumerationOf(typographyVariantNames)
export type TypographyVariant = TypographyVariantName

/**
 * Limits the `color` of a `Typography`; each name must also be a theme token, as it is used to
 * look one up.
 */
export const TypographyColor = enumerationOf([
  'ColorTextBaseStrong',
  'ColorTextBaseDefault',
  'ColorTextBaseWeak',
  'ColorTextBaseWeakest',
  'ColorTextInvertDefault',
  'ColorTextPrimaryDefault',
  'ColorTextPrimaryStrong',
  'ColorTextDangerDefault',
  'ColorTextDangerStrong',
  'ColorTextSuccessDefault',
  'ColorTextWarningDefault',
  'ColorTextInfoDefault',
  'ColorTextNewDefault',
])
export type TypographyColor = keyof typeof TypographyColor
