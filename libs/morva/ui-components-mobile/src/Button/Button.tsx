/*
 * Makes four button components from one factory. `createButton` closes over a look, and the
 * component it returns turns that look, the size and the current state into props for
 * `ButtonSurface`, which takes the press and the loader. A look holds tones, not colours: they are
 * looked up in the theme on each render, so buttons made once at module load still follow a change
 * of theme.
 */
import { ButtonSurface, type ButtonSurfaceProps, labelFit } from '@kuvo/ui-primitives'
import { type ColorCategoryName, type ColorIntensityName, makeStyles, useTheme } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { Interactive } from '../Interactive'
import { Loader } from '../Loader'
import { type ButtonSize, ButtonSizes, ButtonTypographySizeMap, ContainerStyle, LoaderSizeMap } from './sizes'

export interface ButtonProps extends Omit<ButtonSurfaceProps, 'children' | 'label' | 'loader' | 'fill'> {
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

/**
 * Call it at module level: each call returns a new component type, and React would remount a
 * button whose type was made during a render.
 */
function createButton({ fill, disabled: disabledFill, busy, label, activeOpacity, hasEmptyLabel }: Look) {
  function Button({
    size = 'default',
    iconLeft,
    iconRight,
    isSquare = false,
    isLoading = false,
    disabled = false,
    style,
    children,
    ...rest
  }: ButtonProps) {
    const { background } = useTheme().color
    const styles = useStyles()
    const boxes = useBoxes()
    const squares = useSquares()
    // For example, ['interactive', 'weaker'] reads `background.interactive.weaker`.
    const colorOf = ([color, intensity]: Tone) => background[color][intensity]
    // 0 and '' count as labels; only null and undefined mean that there is none.
    const hasLabel = children !== undefined && children !== null
    // The disabled tone is for the text alone; the loader keeps the look's own label tone.
    const [color, intensity] = disabled ? disabledLabel : label
    // The order matters: `rest` can replace the underlay and the opacities above it, but not the
    // flags, loader and style below it. For the fill, loading beats disabled, so a primary button
    // that is both shows `interactive.stronger`. Without children, `label` falls back to the left
    // icon, then the right one.
    return (
      <ButtonSurface
        label={hasLabel ? children : (iconLeft ?? iconRight)}
        fill={colorOf(isLoading ? busy : disabled ? disabledFill : fill)}
        underlayColor={colorOf(busy)}
        activeOpacity={activeOpacity}
        contentOpacity={disabled ? inactive : asDrawn}
        contentStyle={styles.content}
        {...rest}
        isLoading={isLoading}
        disabled={disabled}
        loader={isLoading && <Loader color={label[0]} intensity={label[1]} size={LoaderSizeMap[size]} />}
        style={[styles.surface, (isSquare ? squares : boxes)[size], style]}
      >
        {iconLeft}
        {(hasEmptyLabel || hasLabel) && (
          <Interactive
            variant={ButtonTypographySizeMap[size]}
            color={color}
            intensity={intensity}
            {...labelFit(children, size === 'sm')}
            style={[styles.label, size !== 'sm' && styles.tall]}
          >
            {children}
          </Interactive>
        )}
        {iconRight}
      </ButtonSurface>
    )
  }
  return Button
}

const disabledLabel: Tone = ['neutral', 'weak']

/**
 * The boxes have no vertical padding, so `tall` keeps a label off the edges when it wraps; 'sm'
 * goes without it.
 */
const useStyles = makeStyles((theme) => ({
  surface: { alignSelf: 'flex-start', borderRadius: theme.border.radius.round[12] },
  content: ContainerStyle(theme),
  label: { flexShrink: 1, textAlign: 'center' },
  tall: { paddingVertical: theme.Spacing8 },
}))
const useBoxes = makeStyles((theme) => ButtonSizes(theme))
const useSquares = makeStyles((theme) => ButtonSizes(theme, true))

/**
 * An `activeOpacity` of 1 leaves the `busy` colour alone to show a press; the other looks pass
 * 0.85.
 */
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

/**
 * The fill is the same at rest and disabled, so the disabled state shows in the content: its
 * opacity of 0.4 and the label's tone.
 */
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
