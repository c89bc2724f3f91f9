/*
 * Draws a small lending card from the shared parts: title and optional subtitle above, a separator
 * and the caller's children below. The variant governs the colours twice over, once as the style
 * name of the surface and once, with `_line` added, as that of the separator. An info button is
 * laid over the corner as a sibling of the card, so the two are pressed separately.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Container, ContentContainer, FooterSeparator, Header, Subtitle, Title } from './parts'

/**
 * Each value doubles as a style name in `useStyles` and needs a partner ending in `_line` there. A
 * variant added here alone would find no colours.
 */
export const MiniCupoCardVariant = {
  primary: 'primary',
  primary_accent: 'primary_accent',
  secondary: 'secondary',
  secondary_accent: 'secondary_accent',
} as const
export type MiniCupoCardVariant = (typeof MiniCupoCardVariant)[keyof typeof MiniCupoCardVariant]

interface MiniCupoCardProps {
  title: string
  /**
   * An empty string counts as no subtitle, so no blank line is left.
   */
  subtitle?: string
  /** As a rule a `Message` over a `Description`. */
  children: ReactNode
  variant?: MiniCupoCardVariant
  /**
   * Without it the card is a plain view that can't be pressed.
   */
  handlePress?: () => void
  /** Shows an icon beside the title. */
  handleInfo?: () => void
}

/** The small card of the home's lending row. */
export function MiniCupoCard({
  title,
  subtitle,
  children,
  variant = MiniCupoCardVariant.primary,
  handlePress,
  handleInfo,
}: MiniCupoCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-cards' })
  const styles = useStyles()
  return (
    <View style={styles.place}>
      <Container onPress={handlePress} style={styles[variant]}>
        <ContentContainer>
          <Header style={handleInfo && styles.besideInfo}>
            <Title>{title}</Title>
          </Header>
          {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
        </ContentContainer>
        <View style={styles.body}>
          <FooterSeparator style={styles[`${variant}_line`]} />
          <View>{children}</View>
        </View>
      </Container>
      {/* Beside the card, not inside: a button holds no other button. */}
      {handleInfo && (
        <Touchable accessibilityLabel={t('info', { title })} hitSlop={12} onPress={handleInfo} style={styles.info}>
          <Icon name="info" color="interactive" intensity="700" size={20} />
        </Touchable>
      )}
    </View>
  )
}

/**
 * With `secondary_accent`, the surface takes its background and border from `secondary_accent` and
 * the separator its colour from `secondary_accent_line`. `info` is positioned absolutely and takes
 * up no room, so `besideInfo` pads the header to keep a long title from running under the icon.
 */
const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  place: { flex: 1 },
  besideInfo: { paddingRight: theme.Spacing24 },
  body: { gap: theme.Spacing8 },
  info: { position: 'absolute', top: theme.Spacing12, right: theme.Spacing12 },
  primary: { backgroundColor: colors.neutral[50], borderColor: colors.neutral[200] },
  primary_accent: { backgroundColor: colors.neutral[100], borderColor: colors.neutral[200] },
  secondary: { backgroundColor: colors.kuvo[50], borderColor: colors.kuvo[200] },
  secondary_accent: { backgroundColor: colors.orange[50], borderColor: colors.orange[200] },
  primary_line: { backgroundColor: colors.neutral[200] },
  primary_accent_line: { backgroundColor: colors.neutral[300] },
  secondary_line: { backgroundColor: colors.kuvo[200] },
  secondary_accent_line: { backgroundColor: colors.orange[200] },
}))
