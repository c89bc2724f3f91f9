/*
 * Draws the pieces that premium screens and dialogs are built from: a framed gradient card, a
 * badge, and two kinds of row with an icon beside text. They hold no state and take their content
 * from the caller; spacing and corners come from the theme through one style hook at the end.
 */
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Light comes in from the top right, as on the small premium cards. */
export function PremiumFrame({ ramp, children }: { ramp: 'kuvo' | 'orange'; children: ReactNode }) {
  // The ramp picks a palette: its shade 50 starts at the bottom left and shade 200 ends at the top
  // right, since y grows downwards. The gradient is absolutely placed and comes before the
  // children, so it takes no room and they are painted over it.
  const colors = useTheme().uiKit.colors[ramp]
  const styles = useStyles()
  return (
    <View style={[styles.frame, { borderColor: colors[200] }]}>
      <LinearGradient
        colors={[colors[50], colors[200]]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  )
}

export const PremiumBadge = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().badge}>
    <Icon name="badge-bookmark" size="xs" color="ColorIconBaseStrong" />
    <Text.Legal intensity="strong">{children}</Text.Legal>
  </View>
)

interface PremiumCategoryItemProps {
  icon: IconName
  children: ReactNode
}

export const PremiumCategoryItem = ({ icon, children }: PremiumCategoryItemProps) => {
  const styles = useStyles()
  return (
    <View style={styles.category}>
      <Icon name={icon} size="sm" color="ColorIconBaseWeak" />
      <Text.Body style={styles.words}>{children}</Text.Body>
    </View>
  )
}

/** A row of the premium dialogs: what it is about in bold, then the rest. */
export const Benefit = ({ icon, lead, children }: { icon: IconName; lead: string; children: ReactNode }) => {
  // The lead is text nested in text, so both run on as one paragraph instead of standing as two
  // columns.
  const styles = useStyles()
  return (
    <View style={styles.benefit}>
      <Icon name={icon} size="sm" color="ColorIconBaseWeak" />
      <Typography variant="BodySmDefault" color="ColorTextBaseDefault" style={styles.paragraph}>
        <Typography variant="BodySmStrong" color="ColorTextBaseStrong">
          {lead}
        </Typography>{' '}
        {children}
      </Typography>
    </View>
  )
}

/**
 * The frame's hidden overflow clips the gradient to the rounded corners. In the rows, flex: 1
 * gives the text the width left by the icon, so long sentences wrap instead of running off the
 * side.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  frame: {
    alignItems: 'flex-start',
    gap: theme.Spacing8,
    padding: theme.Spacing24,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    overflow: 'hidden',
  },
  badge: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
  category: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: theme.Spacing16 },
  words: { flex: 1, marginLeft: theme.Spacing16, lineHeight: 24 },
  benefit: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.Spacing12 },
  paragraph: { flex: 1 },
}))
