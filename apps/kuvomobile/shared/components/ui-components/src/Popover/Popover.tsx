/*
 * Draws a hint as a bubble beside its anchor, and offers the parts to fill it with. `Root` settles
 * what the bubble points at, its colours and its close button, and leaves placing, timing and
 * visibility to `AnchoredBubble`. Visibility stays with the caller: the close button only calls
 * `onRequestClose`, the same callback that the bubble gets.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { AnchoredBubble, type AnchoredBubbleProps } from '@kuvo/ui-primitives'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import {
  type ComponentProps,
  type ComponentRef,
  isValidElement,
  memo,
  type ReactElement,
  type RefObject,
  useRef,
} from 'react'
import { View } from 'react-native'
import { CloseButton } from '../CloseButton/CloseButton'

export const PopoverVariant = { DEFAULT: 'DEFAULT', DARK: 'DARK' } as const
/**
 * Shares its name with the object above, so one import serves as both value and type.
 */
export type PopoverVariant = keyof typeof PopoverVariant

interface PopoverProps
  extends Pick<AnchoredBubbleProps, 'isVisible' | 'onRequestClose' | 'placement' | 'verticalOffset' | 'children'> {
  /** What the bubble points at: a reference to a view, or an element that is then drawn here. */
  from?: RefObject<unknown> | ReactElement
  hasCloseIcon?: boolean
  popoverVariant?: PopoverVariant
  /** In milliseconds. */
  animationConfig?: { delay?: number; duration?: number }
  popoverStyle?: AnchoredBubbleProps['style']
  /** Of the layer over the page. */
  backgroundStyle?: AnchoredBubbleProps['backdropStyle']
}

/** A hint that points at something on the screen. */
const Root = memo(function Popover({
  from,
  hasCloseIcon = true,
  popoverVariant = 'DEFAULT',
  animationConfig,
  popoverStyle,
  backgroundStyle,
  children,
  ...rest
}: PopoverProps) {
  const styles = useStyles()
  const theme = useTheme()
  // Points at the wrapper drawn around `from` when that is an element; with a reference it stays
  // unused.
  const ownAnchor = useRef<ComponentRef<typeof View>>(null)
  // Tells the two forms of `from` apart: a reference is a plain object and no valid element.
  const isElement = isValidElement(from)
  const fill = {
    DEFAULT: theme.ColorBackgroundInvertDefault,
    DARK: theme.color.background.contrast.default,
  }[popoverVariant]
  // `collapsable={false}` keeps the wrapper as a native view; Android may otherwise drop a view
  // that only groups others, and the anchor would have nothing to refer to. The fill comes last in
  // the bubble's style, so `popoverStyle` can't change the background; that takes
  // `popoverVariant`. The wider right padding keeps the text clear of the close button.
  return (
    <>
      {isElement && (
        <View ref={ownAnchor} collapsable={false}>
          {from}
        </View>
      )}
      <AnchoredBubble
        {...rest}
        {...animationConfig}
        anchor={isElement ? ownAnchor : from}
        // Who colours the page behind wants it to rest.
        isLight={!backgroundStyle}
        style={[
          styles.bubble,
          { paddingRight: hasCloseIcon ? theme.Spacing40 : theme.Spacing16 },
          popoverStyle,
          { backgroundColor: fill },
        ]}
        backdropStyle={[styles.clear, backgroundStyle]}
      >
        {children}
        {hasCloseIcon && (
          <CloseButton
            testID="popover-close-button"
            rawColor={theme.ColorIconInvertDefault}
            onPress={rest.onRequestClose}
            style={styles.close}
          />
        )}
      </AnchoredBubble>
    </>
  )
})

type Text = ComponentProps<typeof Typography>
type Block = ComponentProps<typeof View>

/**
 * The props come after the defaults, so a caller can choose another variant or colour.
 */
const Title = (props: Text) => <Typography variant="TitleLgDefault" color="ColorTextInvertDefault" {...props} />
const Description = (props: Text) => <Typography variant="BodySmDefault" color="ColorTextInvertDefault" {...props} />

const Header = (props: Block) => <View {...props} />
/**
 * Here the style is merged and not replaced: a caller's style adds to the part's own spacing and
 * wins where both set the same property.
 */
const Body = ({ style, ...rest }: Block) => <View {...rest} style={[useStyles().body, style]} />
const Footer = ({ style, ...rest }: Block) => <View {...rest} style={[useStyles().footer, style]} />

export const Popover = { Root, Header, Title, Body, Description, Footer }

/**
 * `clear` is black but fully transparent, so the layer can't be seen by default. A
 * `backgroundStyle` has to set an opacity to show: `{ opacity: 0.4 }` alone darkens the page,
 * while a colour alone stays invisible.
 */
const useStyles = makeStyles((theme) => ({
  bubble: { borderRadius: 12 },
  clear: { backgroundColor: 'black', opacity: 0 },
  close: {
    position: 'absolute',
    top: theme.Spacing12,
    right: theme.Spacing12,
    outlineColor: theme.ColorIconInvertDefault,
  },
  body: { marginTop: theme.Spacing4 },
  footer: { marginTop: theme.Spacing12, flexDirection: 'row', gap: theme.Spacing8 },
}))
