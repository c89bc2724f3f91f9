import { CardProvider } from '@kuvo/shared-bff-util-documents'
import { CardBrands } from './CardBrands'

const { Mastercard, MastercardBig } = CardBrands

// All cards are of one network, whatever an older record says.
const logos = {
  sm: { [CardProvider.Mastercard]: Mastercard, [CardProvider.Visa]: Mastercard },
  lg: { [CardProvider.Mastercard]: MastercardBig, [CardProvider.Visa]: MastercardBig },
}

export const BrandCardIcon = logos.sm

interface CardBrandLogoProps {
  brand: CardProvider
  size?: keyof typeof logos
}

/** The mark of a card's network; a network that we don't know has none. */
export function CardBrandLogo({ brand, size = 'sm' }: CardBrandLogoProps) {
  const Logo = logos[size][brand]
  return Logo ? <Logo /> : null
}
