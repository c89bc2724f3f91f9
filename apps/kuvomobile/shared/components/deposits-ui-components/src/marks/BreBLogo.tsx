import { Text } from '@kuvo/ui-kit'

interface BreBLogoProps {
  /** White, over a dark ground. */
  isInverted?: boolean
}

/** Its name keeps the place of the official logo. */
export const BreBLogo = ({ isInverted = false }: BreBLogoProps) => (
  <Text.Title variant="section" role="heading" color={isInverted ? 'contrast' : undefined}>
    Bre-B
  </Text.Title>
)
