/*
 * A `Box` with a card's defaults and a shadow. Any elevation above 0 gives the same shadow: 1 and
 * 8 look alike.
 */
import { elevation as shadows } from '@kuvo/ui-theme'
import { Box, type BoxProps } from './Box'

interface CardProps extends BoxProps {
  /** 0 takes the shadow away. */
  elevation?: number
}

export function Card({ rounded = 24, colorScheme = 'white', spacing = 16, elevation = 1, style, ...rest }: CardProps) {
  const boxShadow = elevation > 0 ? shadows.card : undefined
  return <Box rounded={rounded} colorScheme={colorScheme} spacing={spacing} {...rest} style={[{ boxShadow }, style]} />
}
