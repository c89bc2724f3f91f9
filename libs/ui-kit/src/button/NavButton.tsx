import type { UiKitTheme } from '@kuvo/ui-theme'
import { useTheme } from '@kuvo/ui-theme'
import { type ComponentProps, cloneElement, type ReactElement, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { IconProps } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { focusRing } from '../touch/focusRing'
import { TouchArea } from '../touch/TouchArea'
import { type ButtonLook, disabledInk, getBackgroundColor, looks } from './looks'

export type NavButtonSize = 'sm' | 'md'

export const NavButtonSizes = ({ size, spacing }: UiKitTheme) => ({
  sm: { width: size[40], height: size[40], padding: spacing[2] },
  md: { width: size[48], height: size[48], padding: spacing[3] },
})

export const NavButtonIconSizeMap = () => ({ md: 24, sm: 20 }) as const

export const NavButtonLoaderSizeMap = () => ({ md: 'sm', sm: 'xs' }) as const

const ringOffset = { sm: 8, md: 12 }

export interface NavButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  /** The button chooses its size and colour. */
  icon: ReactElement<IconProps>
  size?: NavButtonSize
  isLoading?: boolean
  disabled?: boolean
  /** Decides alone about the focus ring; without it the first press shows it. */
  isFocused?: boolean
  style?: StyleProp<ViewStyle>
}

function navButtonWith(look: ButtonLook) {
  function NavButton({
    icon,
    size = 'md',
    isLoading = false,
    disabled = false,
    isFocused,
    onPress,
    style,
    ...rest
  }: NavButtonProps) {
    const { t } = useTranslation('ui-kit')
    const { uiKit } = useTheme()
    const [wasPressed, setWasPressed] = useState(false)
    const { pressedColor, ...fills } = look.fills(uiKit.colors)
    const isDisable = disabled && !isLoading
    const hasRing = (isFocused ?? wasPressed) && !disabled && !isLoading
    const box = NavButtonSizes(uiKit)[size]
    const meaning = meanings.get(icon.props.name)

    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={meaning && t(meaning)}
        aria-busy={isLoading}
        disabled={disabled || isLoading}
        onPress={(event) => {
          setWasPressed(true)
          onPress?.(event)
        }}
        {...rest}
        style={({ pressed }) => [
          focusRing,
          box,
          {
            borderRadius: uiKit.borderRadius.lg,
            backgroundColor: pressed ? pressedColor : getBackgroundColor({ ...fills, isDisable, isLoading }),
          },
          style,
        ]}
      >
        {({ pressed }) => {
          const [color, intensity] = isDisable ? disabledInk : pressed ? look.pressedInk : look.ink
          return (
            <View style={styles.content}>
              {size === 'sm' && <TouchArea width={box.width - 2 * box.padding} height={box.height - 2 * box.padding} />}
              {isLoading ? (
                <Loader size={NavButtonLoaderSizeMap()[size]} color="interactive" intensity="default" />
              ) : (
                cloneElement(icon, { size: NavButtonIconSizeMap()[size], color, intensity, rawColor: undefined })
              )}
              {hasRing && (
                <View
                  style={[
                    styles.ring,
                    {
                      inset: -ringOffset[size],
                      borderColor: uiKit.colors.kuvo[200],
                      borderRadius: uiKit.borderRadius.lg,
                    },
                  ]}
                />
              )}
            </View>
          )
        }}
      </Pressable>
    )
  }
  return NavButton
}

/** What the usual icons say to a screen reader; any other button brings its own label. */
const meanings = new Map<string, 'back' | 'close' | 'continue'>([
  ['left', 'back'],
  ['close', 'close'],
  ['right', 'continue'],
  ['chevron-right', 'continue'],
])

const styles = StyleSheet.create({
  content: { position: 'relative', width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderWidth: 4, pointerEvents: 'none' },
})

const ghost: ButtonLook = {
  ...looks.ghost,
  fills: (colors) => ({ ...looks.ghost.fills(colors), pressedColor: colors.kuvo[50] }),
}

export const NavButton = {
  Primary: navButtonWith(looks.primary),
  Secondary: navButtonWith({ ...looks.secondary, activeOpacity: 1 }),
  Ghost: navButtonWith(ghost),
}
