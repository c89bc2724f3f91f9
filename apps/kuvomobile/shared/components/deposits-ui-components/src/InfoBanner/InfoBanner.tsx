/*
 * Draws a full-width strip with optional content at the left, and a title, a description and an
 * underlined link stacked beside it.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface InfoBannerProps {
  leftContent?: ReactNode
  title: string
  description?: string
  cta?: string
  /**
   * The link appears only with both this and cta, so there's no text that looks pressable and does
   * nothing.
   */
  onPressCta?: () => void
}

export function InfoBanner({ leftContent, title, description, cta, onPressCta }: InfoBannerProps) {
  const styles = useStyles()
  return (
    <View style={styles.strip}>
      {leftContent}
      <View style={styles.texts}>
        <Text.Title variant="group">{title}</Text.Title>
        {description ? <Text.Body variant="default">{description}</Text.Body> : null}
        {cta && onPressCta && (
          <Text.Interactive color="interactive" onPress={onPressCta} style={styles.link}>
            {cta}
          </Text.Interactive>
        )}
      </View>
    </View>
  )
}

/**
 * The texts take the width that the left content leaves, and aligning them to the start keeps the
 * link as narrow as its words.
 */
const useStyles = makeStyles(({ spacing, color }) => ({
  strip: {
    width: '100%',
    flexDirection: 'row',
    gap: spacing[16],
    padding: spacing[16],
    backgroundColor: color.background.neutral.strong,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing[4] },
  link: { textDecorationLine: 'underline' },
}))
