/*
 * Supplies the pieces of a product card as thin wrappers over shared components, gathered in one
 * object at the end. The pieces share no state and don't know each other; the caller nests them in
 * `Root`. The order in which props are spread decides what a caller may change: props written
 * after the spread are fixed, those before it are mere defaults. Where a piece merges styles
 * itself, the caller's come last and win.
 */
import { type ImageProps, Image as Picture, Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { Tag, type TagProps } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { StyleSheet, View } from 'react-native'
import { TemporaryColors } from '../constants'
import { Touchable, type TouchableProps } from '../Touchable/Touchable'

/**
 * `role` and `activeOpacity` are defaults that the caller can replace, while the card's style is
 * kept and the caller's laid over it.
 */
function Root({ style, ...rest }: TouchableProps) {
  const styles = useStyles()
  // Without a press handler the card is a plain view, so it gives no touch feedback and isn't
  // announced as something to press.
  if (!rest.onPress) return <View {...rest} style={[styles.card, style]} />
  // Not a button: it may hold one, the heart.
  return <Touchable role="group" activeOpacity={0.8} {...rest} style={[styles.card, style]} />
}

/** A niche with an arch, unless the feature gives it corners. */
function Image({ source, style, ...rest }: ImageProps) {
  const styles = useStyles()
  // The niche has to be left out altogether, because radii set for single corners win over a
  // general `borderRadius`. A radius of 0 counts as given too. A style that names only single
  // corners keeps the niche and overrides just those.
  const hasCorners = StyleSheet.flatten(style)?.borderRadius !== undefined
  // Products without a picture come with an empty address.
  const isMissing = typeof source === 'object' && !source?.uri
  // A bundled picture is a number, not an object, and passes through as it is. Null counts as
  // missing: its `typeof` is 'object', and the optional read keeps it from throwing.
  return (
    <Picture
      placeholderSize="xxl"
      {...rest}
      source={isMissing ? null : source}
      style={[styles.image, !hasCorners && styles.niche, style]}
    />
  )
}

/**
 * Handed over as a style placed before the caller's, so a caller's own text colour still wins.
 */
const strong = { color: TemporaryColors.ColorTextNeutralStrong }

/**
 * Variant and line limit are fixed: they come after the spread. A long brand is cut to one line.
 */
function Brand({ style, ...rest }: TypographyProps) {
  return <Typography {...rest} variant="CaptionSmDefault" numberOfLines={1} style={[strong, style]} />
}

/**
 * The reverse of `Brand`: everything here is a default, and the name has no line limit unless the
 * caller sets one.
 */
function Name(props: TypographyProps) {
  return <Typography variant="BodySmDefault" color="ColorTextBaseDefault" {...props} />
}

function Price({ style, ...rest }: TypographyProps) {
  return <Typography {...rest} variant="BodyMdStrong" numberOfLines={1} style={[strong, style]} />
}

/**
 * The line through the text comes before the caller's style, so a `textDecorationLine` given there
 * replaces it.
 */
function PriceStriked({ style, ...rest }: TypographyProps) {
  return (
    <Typography
      variant="CaptionSmDefault"
      color="ColorTextBaseWeak"
      numberOfLines={1}
      {...rest}
      style={[useStyles().striked, style]}
    />
  )
}

/**
 * Two lines at most, against one for the prices.
 */
function Installments({ style, ...rest }: TypographyProps) {
  return <Typography {...rest} variant="CaptionSmDefault" numberOfLines={2} style={[strong, style]} />
}

/**
 * Look and colour are fixed here, but the number of lines is left to the caller.
 */
function LabelUnavailable(props: TypographyProps) {
  return <Typography {...props} variant="CaptionSmStrong" color="ColorTextBaseWeakest" />
}

function Seller(props: TypographyProps) {
  return <Typography variant="CaptionSmDefault" color="ColorTextBaseWeak" numberOfLines={1} {...props} />
}

/**
 * The text is written as a child, like in the card's other pieces, and handed to `Tag` as its
 * `label`; leaving `label` out of the props keeps one source for it.
 */
interface LabelProps extends Omit<TagProps, 'label' | 'children'> {
  children?: string
}

function PriceTag({ children, style, ...rest }: LabelProps) {
  return <Tag type="brand" {...rest} label={children} style={[useStyles().tag, style]} />
}

function FreeShippingTag({ children, style, ...rest }: LabelProps) {
  return <Tag type="success" {...rest} label={children} style={[useStyles().tag, style]} />
}

/**
 * Takes nothing but its content: neither style nor text props can be passed.
 */
function DiscountTag({ children }: Pick<TypographyProps, 'children'>) {
  return (
    <View style={useStyles().discount}>
      <Typography variant="CaptionXsStrong" color="ColorTextInvertDefault">
        {children}
      </Typography>
    </View>
  )
}

/**
 * `tag` hugs its text but may not outgrow its parent. `discount` is 18 high whatever it holds, so
 * its content is centred rather than padded vertically.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    padding: theme.Spacing8,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  image: { width: '100%', backgroundColor: theme.uiKit.colors.kuvo[50] },
  niche: {
    borderTopLeftRadius: 72,
    borderTopRightRadius: 72,
    borderBottomLeftRadius: theme.BorderRadiusRound16,
    borderBottomRightRadius: theme.BorderRadiusRound16,
  },
  tag: { alignSelf: 'flex-start', maxWidth: '100%' },
  striked: { textDecorationLine: 'line-through' },
  discount: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    height: 18,
    paddingHorizontal: theme.Spacing8,
    borderRadius: theme.border.radius.round[8],
    backgroundColor: theme.color.background.success.default,
  },
}))

/** The parts of a product card: each feature chooses which it shows, in which order and with which texts. */
export const ProductCardV2 = {
  Root,
  Brand,
  Image,
  LabelUnavailable,
  Name,
  Price,
  PriceStriked,
  PriceTag,
  FreeShippingTag,
  Installments,
  DiscountTag,
  Seller,
}
