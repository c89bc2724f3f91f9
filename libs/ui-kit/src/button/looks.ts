import type { UiKitTheme } from '@kuvo/ui-theme'
import type { LoaderProps } from '../loader/Loader'

type Colors = UiKitTheme['colors']

interface Fills {
  defaultColor: string
  disableColor: string
  loadingColor: string
  pressedColor: string
}

/** Palette and step of a label or icon. */
type Ink = readonly [color: 'neutral' | 'kuvo', intensity: '50' | '300' | '700' | '800' | '950']

export interface ButtonLook {
  fills: (colors: Colors) => Fills
  ink: Ink
  pressedInk: Ink
  /** Of the content while pressed. */
  activeOpacity: number
  loader: Pick<LoaderProps, 'onDark' | 'color' | 'intensity'>
}

export const disabledInk: Ink = ['neutral', '300']

const calm = { color: 'interactive', intensity: 'default' }

export const looks = {
  primary: {
    fills: ({ kuvo, neutral }) => ({
      defaultColor: kuvo[700],
      disableColor: neutral[100],
      loadingColor: kuvo[950],
      pressedColor: kuvo[950],
    }),
    ink: ['neutral', '50'],
    pressedInk: ['neutral', '50'],
    activeOpacity: 1,
    loader: { onDark: true },
  },
  secondary: {
    fills: ({ kuvo, neutral }) => ({
      defaultColor: kuvo[50],
      disableColor: neutral[100],
      loadingColor: kuvo[200],
      pressedColor: kuvo[200],
    }),
    ink: ['kuvo', '700'],
    pressedInk: ['kuvo', '950'],
    activeOpacity: 0.85,
    loader: calm,
  },
  ghost: {
    fills: ({ kuvo }) => ({
      defaultColor: 'transparent',
      disableColor: 'transparent',
      loadingColor: kuvo[50],
      pressedColor: kuvo[100],
    }),
    ink: ['kuvo', '700'],
    pressedInk: ['kuvo', '800'],
    activeOpacity: 1,
    loader: calm,
  },
} as const satisfies Record<string, ButtonLook>

interface BackgroundState extends Omit<Fills, 'pressedColor'> {
  isDisable: boolean
  isLoading: boolean
}

export function getBackgroundColor(state: BackgroundState) {
  if (state.isDisable) return state.disableColor
  return state.isLoading ? state.loadingColor : state.defaultColor
}
