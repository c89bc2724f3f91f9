/*
 * Supplies the boxes in which a benefit's page is laid out, each setting the gap between its
 * children and some adding a ground. The plain ones come from a factory that takes the name of a
 * style; the one with a gradient needs another element and is written out.
 */
import { colors, elevation, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface SectionProps {
  children?: ReactNode
}

/**
 * Taken from the styles themselves, so naming a style that doesn't exist fails to compile.
 */
type Part = keyof ReturnType<typeof useStyles>

/**
 * Runs while the module loads, when `useStyles` at the end isn't assigned yet. That works because
 * the hook is called inside the returned component, at render; called directly in the factory it
 * would throw.
 */
const section = (part: Part) =>
  function Section({ children }: SectionProps) {
    return <View style={useStyles()[part]}>{children}</View>
  }

/** The sections of a benefit's page, from the top. */
export const StandardContainer = section('container')
export const HeaderSection = section('header')
export const ContentSection = section('card')
export const ContentSectionClean = section('clean')
export const InfoItemsContainer = section('items')

export function GradientHeaderSection({ children }: SectionProps) {
  return (
    <LinearGradient colors={[colors.orange[200], colors.orange[100]]} style={useStyles().sunny}>
      {children}
    </LinearGradient>
  )
}

/**
 * `uiKit` is split off for the radii, and the rest of the theme gives the spacings. `clean` keeps
 * the gap of `card` but has no padding, ground or shadow.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  container: { gap: theme.Spacing24 },
  header: { gap: theme.Spacing8 },
  sunny: { gap: theme.Spacing12, padding: theme.Spacing20, borderRadius: borderRadius['2xl'] },
  card: {
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
  clean: { gap: theme.Spacing16 },
  items: { gap: theme.Spacing16 },
}))
