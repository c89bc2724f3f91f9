import { ButtonSurface, type ButtonSurfaceProps, labelFit } from '@kuvo/ui-primitives'
import { type MorvaTokens, stylesByTheme } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import type { ComponentSize } from '../foundations/vocabulary'
import { TextOr } from '../Typography/TextOr'
import { type TypographyColor, TypographyVariant } from '../Typography/vocabulary'
import { type ButtonLook, type ButtonScheme, type ButtonVariant, looks } from './looks'

interface TextLook {
  color?: TypographyColor
  variant?: TypographyVariant
  /** Takes the place of the variant's own size. */
  size?: ComponentSize
}

export interface ButtonProps
  extends Omit<ButtonSurfaceProps, 'children' | 'label' | 'fill' | 'underlayColor' | 'loader' | 'isLoading'>,
    ThemeProps {
  variant?: ButtonVariant
  colorScheme?: ButtonScheme
  size?: ComponentSize
  isDisabled?: boolean
  /** The chosen one of a group. */
  isSelected?: boolean
  typographyProps?: { text?: { default?: TextLook; pressed?: TextLook; selected?: TextLook } }
  children?: ReactNode
}

const variants = {
  xs: 'ActionSmDefault',
  sm: 'ActionMdDefault',
  md: 'ActionLgDefault',
  lg: 'ActionLgDefault',
} as const satisfies Record<ComponentSize, TypographyVariant>

export function Button({
  variant = 'filled',
  colorScheme = 'primary',
  size = 'md',
  disabled = false,
  isDisabled = false,
  isSelected = false,
  typographyProps,
  theme,
  style,
  children,
  ...rest
}: ButtonProps) {
  const tokens = useTokens(theme)
  const styles = stylesOf(tokens)
  const isInert = disabled || isDisabled
  const isLow = size === 'xs' || size === 'sm'
  const isStyled = variant !== 'unstyled'
  const look: ButtonLook = looks[variant][colorScheme]
  const resting = isInert && look.fill ? 'ColorBackgroundBaseStrong' : look.fill
  const ownTexts = typographyProps?.text
  return (
    <ButtonSurface
      aria-selected={isSelected || undefined}
      {...rest}
      fill={resting && tokens[resting]}
      underlayColor={look.pressed && tokens[look.pressed]}
      activeOpacity={variant === 'filled' ? 1 : 0.85}
      disabled={isInert}
      style={[
        isStyled && [styles.base, styles[size]],
        look.border && { borderWidth: 1, borderColor: tokens[isInert ? 'ColorBorderBaseWeak' : look.border] },
        style,
      ]}
    >
      {(isPressed) => {
        const state = isSelected ? 'selected' : isPressed ? 'pressed' : 'default'
        const own = ownTexts?.[state] ?? ownTexts?.default
        const type = own?.variant ?? variants[size]
        return (
          <TextOr
            variant={own?.size ? resized(type, own.size) : type}
            color={own?.color ?? look.text}
            theme={theme}
            {...labelFit(children, isLow)}
            style={[styles.label, !isLow && styles.tall, isInert && { color: tokens.ColorIconBaseWeakest }]}
          >
            {children}
          </TextOr>
        )
      }}
    </ButtonSurface>
  )
}

/** `TitleSmDefault` at “xs” is `TitleXsDefault`, where there is such a type. */
function resized(variant: TypographyVariant, size: ComponentSize) {
  const sizeName = size.charAt(0).toUpperCase() + size.slice(1)
  const name = variant.replace(/(Xs|Sm|Md|Lg)(?=Default|Strong|Underlined)/, sizeName)
  return name in TypographyVariant ? (name as TypographyVariant) : variant
}

const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  base: { borderRadius: tokens.BorderRadiusRound16 },
  label: { flexShrink: 1, textAlign: 'center' },
  tall: { paddingVertical: tokens.Spacing8 },
  xs: { minHeight: tokens.Size24, paddingHorizontal: tokens.Spacing12 },
  sm: { minHeight: tokens.Size32, paddingHorizontal: tokens.Spacing16 },
  md: { minHeight: tokens.Size48, paddingHorizontal: tokens.Spacing24 },
  lg: { minHeight: tokens.Size48, paddingHorizontal: tokens.Spacing24, alignSelf: 'stretch' },
}))
