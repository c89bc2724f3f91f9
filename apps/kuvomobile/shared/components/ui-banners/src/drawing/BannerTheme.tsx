import { type KuvoTheme, useTheme } from '@kuvo/ui-theme'
import { createContext, type ReactNode, use } from 'react'
import { BANNER_TYPE, type BannerStyle, type BannerType } from '../banner'

interface Palette {
  background: string
  color: string
}

interface BannerTheme {
  layout: Palette
  tag: Palette
  textAlignment: 'left' | 'center'
  hasBorder: boolean
}

const BannerThemeContext = createContext<BannerTheme | null>(null)

export function useBannerTheme() {
  const theme = use(BannerThemeContext)
  if (!theme) throw new Error('The parts of a banner stand inside its BannerThemeProvider')
  return theme
}

const beside = ['MULTI_MERCHANT', 'SINGLE_MERCHANT', 'FEATURE_PHOTO']

interface BannerThemeProviderProps {
  themeProps?: BannerStyle
  /** The kind of banner that is drawn. */
  type: BannerType
  children: ReactNode
}

/** What a campaign's settings make of its banner. */
export function BannerThemeProvider({ themeProps = {}, type, children }: BannerThemeProviderProps) {
  const { subType = '' } = themeProps
  const { layout, tag } = usePaletteColors(themeProps)
  const { ColorTextBaseStrong } = useTheme()
  const look: BannerTheme = {
    // This kind has a light ground of its own: the palette's white words would be lost on it.
    layout: type === BANNER_TYPE.NEW_INCENTIVES ? { ...layout, color: ColorTextBaseStrong } : layout,
    tag,
    textAlignment: beside.includes(subType) ? 'left' : 'center',
    hasBorder: subType !== 'NEW_INCENTIVES',
  }
  return <BannerThemeContext value={look}>{children}</BannerThemeContext>
}

export function usePaletteColors({ backgroundColor = 'DEFAULT', backgroundTag = 'ACCENT' }: BannerStyle) {
  const palettes = palettesOf(useTheme())
  const named = (name: string) => (Object.hasOwn(palettes, name) ? palettes[name as keyof typeof palettes] : undefined)
  return {
    // White is for tags: a white banner would be lost on the page.
    layout: (backgroundColor !== 'WHITE' && named(backgroundColor)) || palettes.DEFAULT,
    tag: named(backgroundTag) ?? palettes.ACCENT,
  }
}

const palettesOf = (theme: KuvoTheme) => ({
  DEFAULT: { background: theme.ColorBackgroundPrimaryDefault, color: theme.ColorTextInvertDefault },
  ACCENT: { background: theme.ColorBackgroundAccentDefault, color: theme.ColorTextBaseDefault },
  ALERT: { background: theme.ColorBackgroundNewDefault, color: theme.ColorTextInvertDefault },
  WARN: { background: '#FF9B3F', color: theme.ColorTextBaseStrong },
  HIGHLIGHT: { background: theme.ColorBackgroundNewWeak, color: theme.ColorTextBaseStrong },
  WHITE: { background: theme.ColorBackgroundBaseDefault, color: theme.ColorTextBaseDefault },
  BLACKFRIDAY: { background: '#111014', color: theme.ColorTextInvertDefault },
})
