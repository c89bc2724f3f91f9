import {
  ButtonSurface,
  type ButtonSurfaceProps,
  type ColorCategoryName,
  type ColorIntensityName,
  makeStyles,
  useTheme,
} from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Interactive } from '../Interactive'
import { Loader } from '../Loader'
import { type ButtonSize, ButtonSizes, ButtonTypographySizeMap, ContainerStyle, LoaderSizeMap } from './sizes'

export interface ButtonProps extends Omit<ButtonSurfaceProps, 'children' | 'loader' | 'fill'> {
  size?: ButtonSize
  iconLeft?: ReactNode
  iconRight?: ReactNode
  /** Narrow sides, for a button that holds an icon alone. */
  isSquare?: boolean
  children?: ReactNode
}

type Tone = [color: ColorCategoryName, intensity: ColorIntensityName]

interface Look {
  fill: Tone
  disabled: Tone
  /** While loading and while pressed. */
  busy: Tone
  label: Tone
  activeOpacity: number
  /** Keep the label's place when there is no label. */
  hasEmptyLabel: boolean
}

const asDrawn = 1
const dimmed = 0.85
const inactive = 0.4

function createButton({ fill, disabled: disabledFill, busy, label, activeOpacity, hasEmptyLabel }: Look) {
  return function Button({
    size = 'default',
    iconLeft,
    iconRight,
    isSquare = false,
    isLoading,
    disabled = false,
    style,
    children,
    ...rest
  }: ButtonProps) {
    const theme = useTheme()
    const styles = useStyles()
    const background = ([color, intensity]: Tone) => theme.color.background[color][intensity]
    const [color, intensity] = disabled ? (['neutral', 'weak'] as const) : label
    return (
      <ButtonSurface
        fill={background(isLoading ? busy : disabled ? disabledFill : fill)}
        underlayColor={background(busy)}
        activeOpacity={activeOpacity}
        contentOpacity={disabled ? inactive : asDrawn}
        aria-label={typeof children === 'string' ? children : undefined}
        {...rest}
        isLoading={isLoading}
        disabled={disabled}
        loader={<Loader color={label[0]} intensity={label[1]} size={LoaderSizeMap[size]} />}
        style={[styles.surface, ButtonSizes(theme, isSquare)[size], style]}
      >
        <View style={styles.content}>
          {iconLeft}
          {(hasEmptyLabel || (children !== undefined && children !== null)) && (
            <Interactive variant={ButtonTypographySizeMap[size]} color={color} intensity={intensity} numberOfLines={1}>
              {children}
            </Interactive>
          )}
          {iconRight}
        </View>
      </ButtonSurface>
    )
  }
}

const useStyles = makeStyles((theme) => ({
  surface: { alignSelf: 'flex-start', borderRadius: theme.border.radius.round[12] },
  content: ContainerStyle(theme),
}))

const Primary = createButton({
  fill: ['interactive', 'default'],
  disabled: ['neutral', 'strong'],
  busy: ['interactive', 'stronger'],
  label: ['contrast', 'strong'],
  activeOpacity: asDrawn,
  hasEmptyLabel: true,
})

const Secondary = createButton({
  fill: ['interactive', 'weaker'],
  disabled: ['neutral', 'strong'],
  busy: ['interactive', 'weak'],
  label: ['interactive', 'default'],
  activeOpacity: dimmed,
  hasEmptyLabel: true,
})

const Tertiary = createButton({
  fill: ['neutral', 'strong'],
  disabled: ['neutral', 'strong'],
  busy: ['neutral', 'stronger'],
  label: ['interactive', 'default'],
  activeOpacity: dimmed,
  hasEmptyLabel: false,
})

const Ghost = createButton({
  fill: ['neutral', 'weakest'],
  disabled: ['neutral', 'weakest'],
  busy: ['interactive', 'weaker'],
  label: ['interactive', 'default'],
  activeOpacity: dimmed,
  hasEmptyLabel: true,
})

export const Button = { Primary, Secondary, Tertiary, Ghost }
