/*
 * Building blocks for the small lending cards: surfaces, boxes, texts and a chevron. Two factories
 * make most of them, by binding a style name or a typography variant and colour to a component.
 * Surfaces, boxes and texts put the caller's `style` last, so a caller can change one property and
 * keep the others.
 */
import { Touchable } from '@kuvo/ui-components'
import { Typography, type TypographyProps } from '@kuvo/ui-components-mobile-legacy'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

type Box = ComponentProps<typeof View>
type Press = { onPress?: () => void }

/** A card of its own; without an action it's a plain surface. */
export function Container({ onPress, style, ...rest }: Box & Press) {
  // Shared by both branches, so a card looks the same whether or not it can be pressed.
  const frame = [useStyles().card, style]
  return onPress ? (
    <Touchable {...(rest as object)} onPress={onPress} style={frame} />
  ) : (
    <View {...rest} style={frame} />
  )
}

/**
 * `disabled` follows `card` and replaces only its background and border colours; size, padding and
 * radius stay.
 */
export function DisabledContainer({ style, ...rest }: Box) {
  const styles = useStyles()
  return <View {...rest} style={[styles.card, styles.disabled, style]} />
}

/**
 * Call it at module level. Called during a render, it would make a new component type each time,
 * and React would remount what is inside. The style hook runs in `Part`, not in the factory, so it
 * keeps to the rules of hooks.
 */
const boxWith = (name: 'content' | 'header' | 'separator' | 'footer' | 'column') =>
  function Part({ style, ...rest }: Box) {
    return <View {...rest} style={[useStyles()[name], style]} />
  }

export const ContentContainer = boxWith('content')
export const Header = boxWith('header')
export const FooterSeparator = boxWith('separator')
export const Footer = boxWith('footer')
export const ColumnContainer = boxWith('column')

/**
 * Variant and colour stand before the spread, so a caller's own `variant` or `color` wins. `style`
 * is taken out of the rest first and merged after the part's own.
 */
const textWith = (variant: TypographyProps['variant'], color: TypographyProps['color']) =>
  function Part({ style, ...rest }: TypographyProps) {
    return <Typography variant={variant} color={color} {...rest} style={[useStyles().text, style]} />
  }

export const Title = textWith('BodyMdStrong', 'ColorTextBaseStrong')
export const Subtitle = textWith('CaptionSmDefault', 'ColorTextBaseStrong')
export const StrongSubtitle = textWith('CaptionSmStrong', 'ColorTextBaseStrong')
export const LabelInfo = textWith('CaptionSmDefault', 'ColorTextBaseWeak')
/** The figure, or what there is to say in its place. */
export const Message = textWith('BodySmStrong', 'ColorTextBaseStrong')
export const Description = textWith('CaptionSmDefault', 'ColorTextBaseDefault')

export const CtaIcon = () => <Icon name="chevron-right" color="interactive" intensity="700" size={20} />

/**
 * `minHeight` is a lower bound, so longer texts make a card grow, and `space-between` moves the
 * upper block and the foot apart when there is room to spare. `text` and `column` may shrink,
 * which lets long words wrap instead of pushing a neighbour out of the row.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    flex: 1,
    minHeight: 132,
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  disabled: { backgroundColor: theme.ColorBackgroundBaseStrongest, borderColor: theme.ColorBackgroundBaseStrongest },
  content: {},
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: theme.Spacing8 },
  separator: { height: 1, backgroundColor: colors.neutral[200] },
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  column: { flexShrink: 1 },
  text: { flexShrink: 1 },
}))
