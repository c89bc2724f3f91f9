import { ButtonSurface, type ButtonSurfaceProps, textOf } from '@kuvo/ui-primitives'
import { makeStyles, toNonBreakingSpaces, useTheme } from '@kuvo/ui-theme'
import type { ReactElement, ReactNode } from 'react'
import { Loader } from '../loader/Loader'
import { Text } from '../text/Text'
import { type ButtonLook, disabledInk, getBackgroundColor, looks } from './looks'
import { type ButtonSize, ButtonSizes, ButtonTypographySizeMap, ContainerStyle, LoaderSizeNameMap } from './sizes'

export interface ButtonProps extends Omit<ButtonSurfaceProps, 'children' | 'label' | 'fill' | 'loader'> {
  children?: ReactNode
  size?: ButtonSize
  iconLeft?: ReactElement | null
  iconRight?: ReactElement | null
  /** Less room at the sides, for an icon alone. */
  isSquare?: boolean
}

function buttonWith(look: ButtonLook) {
  function Button({
    children,
    size = 'default',
    isLoading = false,
    disabled = false,
    iconLeft,
    iconRight,
    isSquare,
    style,
    ...rest
  }: ButtonProps) {
    const { colors } = useTheme().uiKit
    const styles = useStyles()
    const boxes = useBoxes()
    const squares = useSquares()
    const { pressedColor, ...fills } = look.fills(colors)
    const isDisable = disabled && !isLoading
    const label = textOf(children)

    return (
      <ButtonSurface
        label={children ?? iconLeft}
        fill={getBackgroundColor({ ...fills, isDisable, isLoading })}
        underlayColor={pressedColor}
        activeOpacity={look.activeOpacity}
        contentStyle={styles.content}
        {...rest}
        isLoading={isLoading}
        disabled={disabled}
        loader={isLoading && <Loader size={LoaderSizeNameMap()[size]} {...look.loader} />}
        style={[styles.surface, (isSquare ? squares : boxes)[size], style]}
      >
        {(isPressed) => {
          const [color, intensity] = isDisable ? disabledInk : isPressed ? look.pressedInk : look.ink
          return (
            <>
              {iconLeft}
              {label === undefined ? (
                children
              ) : (
                <Text.Interactive
                  variant={ButtonTypographySizeMap()[size]}
                  color={color}
                  intensity={intensity}
                  align="center"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                >
                  {toNonBreakingSpaces(label)}
                </Text.Interactive>
              )}
              {iconRight}
            </>
          )
        }}
      </ButtonSurface>
    )
  }
  return Button
}

const useStyles = makeStyles(({ uiKit }) => ({
  surface: { borderRadius: uiKit.borderRadius.lg },
  content: ContainerStyle(uiKit),
}))
const useBoxes = makeStyles(({ uiKit }) => ButtonSizes(uiKit))
const useSquares = makeStyles(({ uiKit }) => ButtonSizes(uiKit, true))

export const Button = {
  Primary: buttonWith(looks.primary),
  Secondary: buttonWith(looks.secondary),
  Ghost: buttonWith(looks.ghost),
}
