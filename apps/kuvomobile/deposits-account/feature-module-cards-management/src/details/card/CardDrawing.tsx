import { hiddenInRecording } from '@kuvo/data-access-session-monitor'
import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { Logo, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CARD_BACKGROUND_BY_STATUS } from './cardData'
import { NetworkMark } from './NetworkMark'

interface CardDrawingProps {
  status?: CardStatus
  /** What kind of card it is. */
  label?: string
  /** Only to see what it looks like. */
  isSmall?: boolean
  /** What is written on it. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A payment card as it lies on a table. */
export function CardDrawing({ status = CardStatus.Active, label, isSmall = false, children, style }: CardDrawingProps) {
  const styles = useStyles()
  const Background = CARD_BACKGROUND_BY_STATUS[status] ?? CARD_BACKGROUND_BY_STATUS[CardStatus.Active]
  const isFrozen = status === CardStatus.Frozen
  return (
    <View {...hiddenInRecording} style={[styles.outline, style]}>
      <View aria-hidden style={styles.background}>
        <Background width="100%" height="100%" />
      </View>
      <View style={[styles.content, isSmall && styles.smallContent]}>
        <View style={styles.ends}>
          <Logo.Primary size={isSmall ? 'xs' : 'sm'} invert={!isFrozen} />
          {label ? <Text.Title style={isFrozen ? styles.dark : styles.light}>{label}</Text.Title> : null}
        </View>
        <View style={styles.information}>{children}</View>
        {/* Beside the last line: the number needs the whole width of a small phone. */}
        <View style={[styles.mark, isSmall && styles.smallMark]}>
          <NetworkMark isDark={isFrozen} width={isSmall ? 20 : 38} />
        </View>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  outline: {
    width: '100%',
    maxWidth: 329,
    maxHeight: 200,
    aspectRatio: 329 / 200,
    alignSelf: 'center',
    borderRadius: borderRadius['2xl'],
    boxShadow: elevation.card,
  },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: borderRadius['2xl'] },
  content: { flex: 1, justifyContent: 'space-between', padding: theme.Spacing20 },
  smallContent: { padding: theme.Spacing12 },
  ends: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: theme.Spacing8 },
  information: { gap: theme.Spacing4 },
  mark: { position: 'absolute', right: theme.Spacing20, bottom: theme.Spacing20 },
  smallMark: { right: theme.Spacing12, bottom: theme.Spacing12 },
  light: { color: colors.system[50] },
  dark: { color: colors.kuvo[950] },
}))
