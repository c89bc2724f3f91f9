import { ButtonSurface, type ButtonSurfaceProps } from '@kuvo/ui-primitives'
import { makeStyles, type UiKitTheme, useTheme } from '@kuvo/ui-theme'
import { cloneElement, type ReactElement, useState } from 'react'
import { View } from 'react-native'
import type { IconProps } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import { type ButtonLook, disabledInk, getBackgroundColor, looks } from './looks'

type NavButtonSize = 'sm' | 'md'

export const NavButtonSizes = ({ size, spacing }: UiKitTheme) => ({
  sm: { width: size[40], height: size[40], padding: spacing[2] },
  md: { width: size[48], height: size[48], padding: spacing[3] },
})

export const NavButtonIconSizeMap = () => ({ md: 24, sm: 20 }) as const

export const NavButtonLoaderSizeMap = () => ({ md: 'sm', sm: 'xs' }) as const

export interface NavButtonProps extends Omit<ButtonSurfaceProps, 'children' | 'label' | 'fill' | 'loader'> {
  /** The button chooses its size and colour. */
  icon: ReactElement<IconProps>
  size?: NavButtonSize
  /** Decides alone about the focus ring; without it the first press shows it. */
  isFocused?: boolean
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
    const { colors } = useTheme().uiKit
    const styles = useStyles()
    const boxes = useBoxes()
    const [wasPressed, setWasPressed] = useState(false)
    const { pressedColor, ...fills } = look.fills(colors)
    const isDisable = disabled && !isLoading
    const hasRing = (isFocused ?? wasPressed) && !disabled && !isLoading

    return (
      <ButtonSurface
        label={icon}
        fill={getBackgroundColor({ ...fills, isDisable, isLoading })}
        underlayColor={pressedColor}
        contentStyle={styles.content}
        onPress={(event) => {
          setWasPressed(true)
          onPress?.(event)
        }}
        {...rest}
        isLoading={isLoading}
        disabled={disabled}
        loader={isLoading && <Loader size={NavButtonLoaderSizeMap()[size]} color="interactive" intensity="default" />}
        style={[styles.surface, boxes[size], style]}
      >
        {(isPressed) => {
          const [color, intensity] = isDisable ? disabledInk : isPressed ? look.pressedInk : look.ink
          return (
            <>
              {cloneElement(icon, { size: NavButtonIconSizeMap()[size], color, intensity, rawColor: undefined })}
              {hasRing && <View style={[styles.ring, size === 'md' && styles.wide]} />}
            </>
          )
        }}
      </ButtonSurface>
    )
  }
  return NavButton
}

const useBoxes = makeStyles(({ uiKit }) => NavButtonSizes(uiKit))

const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  surface: { borderRadius: borderRadius.lg },
  content: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    inset: -8,
    borderWidth: 4,
    borderColor: colors.kuvo[200],
    borderRadius: borderRadius.lg,
    pointerEvents: 'none',
  },
  wide: { inset: -12 },
}))

const ghost: ButtonLook = {
  ...looks.ghost,
  fills: (colors) => ({ ...looks.ghost.fills(colors), pressedColor: colors.kuvo[50] }),
}

export const NavButton = {
  Primary: navButtonWith(looks.primary),
  Secondary: navButtonWith(looks.secondary),
  Ghost: navButtonWith(ghost),
}
