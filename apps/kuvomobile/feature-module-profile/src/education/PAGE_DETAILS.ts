/*
 * Maps each educational page type to the picture and colours that `EducationalLayout` reads.
 * `Record` makes the type checker demand an entry for every type, so a new one can't be forgotten
 * here.
 */
import type { TypographyColor } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light } from '@kuvo/ui-theme'
import type { EducationalModalType } from './educationalModalType'

interface PageDetails {
  /**
   * In React Native, `require` of an image gives a number that stands for the bundled asset.
   */
  picture: number
  /** Behind the picture and the title. */
  squareColor: string
  /**
   * A colour's name in the typography component, not a colour value like `squareColor`.
   */
  titleColor: TypographyColor
}

export const PAGE_DETAILS: Record<EducationalModalType, PageDetails> = {
  NOTIFICATIONS_PUSH: {
    picture: require('./assets/Bell.png'),
    squareColor: '#5ED9D7',
    titleColor: 'ColorTextBaseStrong',
  },
  BENEFITS: {
    picture: require('./assets/Trophy.png'),
    squareColor: KuvoV2Light.ColorBackgroundNewWeak,
    titleColor: 'ColorTextBaseStrong',
  },
  BUY_PSE: {
    picture: require('./assets/Storefront.png'),
    squareColor: KuvoV2Light.ColorBackgroundNewDefault,
    titleColor: 'ColorTextBaseStrong',
  },
  FIRST_SHOP: {
    picture: require('./assets/ShoppingCart.png'),
    squareColor: KuvoV2Light.ColorBackgroundPrimaryDefault,
    titleColor: 'ColorTextInvertDefault',
  },
}
