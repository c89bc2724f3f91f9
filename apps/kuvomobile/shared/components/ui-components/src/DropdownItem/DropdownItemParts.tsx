import { Image, type ImageProps, Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'

/** An option's logo. */
export const ImageLogo = ({ style, ...rest }: ImageProps) => (
  <Image {...rest} style={[{ width: 24, height: 24, marginRight: 8 }, style]} />
)

export const ItemText = (props: TypographyProps) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseDefault" {...props} />
)
