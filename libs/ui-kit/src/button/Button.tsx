import { toNonBreakingSpaces, useTheme } from '@kuvo/ui-theme'
import type { ComponentProps, ReactElement, ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Loader } from '../loader/Loader'
import { Text } from '../text/Text'
import { focusRing } from '../touch/focusRing'
import { TouchArea } from '../touch/TouchArea'
import { type ButtonLook, disabledInk, getBackgroundColor, looks } from './looks'
import { type ButtonSize, ButtonSizes, ButtonTypographySizeMap, ContainerStyle, LoaderSizeNameMap } from './sizes'

export interface ButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  children?: ReactNode
  size?: ButtonSize
  isLoading?: boolean
  disabled?: boolean
  iconLeft?: ReactElement | null
  iconRight?: ReactElement | null
  isFullWidth?: boolean
  /** Less room at the sides, for an icon alone. */
  isSquare?: boolean
  style?: StyleProp<ViewStyle>
}

function buttonWith(look: ButtonLook) {
  function Button({
    children,
    size = 'default',
    isLoading = false,
    disabled = false,
    iconLeft,
    iconRight,
    isFullWidth,
    isSquare,
    style,
    ...rest
  }: ButtonProps) {
    const { uiKit } = useTheme()
    const { pressedColor, ...fills } = look.fills(uiKit.colors)
    const isDisable = disabled && !isLoading
    const box = ButtonSizes(uiKit, isSquare)[size]
    const label = textOf(children)

    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-busy={isLoading}
        disabled={disabled || isLoading}
        {...rest}
        style={({ pressed }) => [
          styles.button,
          focusRing,
          box,
          {
            borderRadius: uiKit.borderRadius.lg,
            backgroundColor: pressed ? pressedColor : getBackgroundColor({ ...fills, isDisable, isLoading }),
          },
          isFullWidth && styles.fullWidth,
          style,
        ]}
      >
        {({ pressed }) => (
          <>
            {size === 'sm' && <TouchArea height={box.height} />}
            <View
              aria-hidden={isLoading}
              style={[ContainerStyle(uiKit), isLoading && styles.hidden, pressed && { opacity: look.activeOpacity }]}
            >
              {iconLeft}
              {label === undefined ? (
                children
              ) : (
                <ButtonLabel ink={isDisable ? disabledInk : pressed ? look.pressedInk : look.ink} size={size}>
                  {label}
                </ButtonLabel>
              )}
              {iconRight}
            </View>
            {isLoading && (
              <View style={styles.loader}>
                {look.isLoaderOnDark ? (
                  <Loader size={LoaderSizeNameMap()[size]} onDark />
                ) : (
                  <Loader size={LoaderSizeNameMap()[size]} color="interactive" intensity="default" />
                )}
              </View>
            )}
          </>
        )}
      </Pressable>
    )
  }
  return Button
}

interface ButtonLabelProps {
  ink: ButtonLook['ink']
  size: ButtonSize
  children: string
}

function ButtonLabel({ ink: [color, intensity], size, children }: ButtonLabelProps) {
  return (
    <Text.Interactive
      variant={ButtonTypographySizeMap()[size]}
      color={color}
      intensity={intensity}
      numberOfLines={1}
      maxFontSizeMultiplier={1.5}
    >
      {toNonBreakingSpaces(children)}
    </Text.Interactive>
  )
}

/** `Pagar {amount}` arrives as two pieces of text; it is one label all the same. */
function textOf(children: ReactNode) {
  const pieces = Array.isArray(children) ? children : [children]
  const isText = pieces.length > 0 && pieces.every((piece) => typeof piece === 'string' || typeof piece === 'number')
  return isText ? pieces.join('') : undefined
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  fullWidth: { width: '100%' },
  // The label keeps its room, so that the button doesn't change its width.
  hidden: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})

export const Button = {
  Primary: buttonWith(looks.primary),
  Secondary: buttonWith(looks.secondary),
  Ghost: buttonWith(looks.ghost),
}
