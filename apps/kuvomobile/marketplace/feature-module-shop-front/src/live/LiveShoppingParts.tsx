import { Touchable } from '@kuvo/ui-components'
import { Icon as LegacyIcon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface CountdownProps {
  hours: string
  minutes: string
}

/** How long until the broadcast begins. */
export function LiveShoppingCountdown({ hours, minutes }: CountdownProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  const styles = useStyles()
  return (
    <View style={styles.block}>
      <View style={styles.panel}>
        <Text.Body color="contrast" align="center" style={styles.description}>
          {t('countdown')}
        </Text.Body>
        <View
          accessible
          aria-label={t('remaining', { hours: Number(hours), minutes: Number(minutes) })}
          style={styles.row}
        >
          <TimeColumn digits={hours} unit={t('hours')} />
          <Text.Title variant="section" color="contrast" style={styles.separator}>
            :
          </Text.Title>
          <TimeColumn digits={minutes} unit={t('minutes')} />
        </View>
      </View>
    </View>
  )
}

function TimeColumn({ digits, unit }: { digits: string; unit: string }) {
  const styles = useStyles()
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {[...digits].map((digit, place) => (
          <View key={place} style={styles.digit}>
            <Text.Title variant="section">{digit}</Text.Title>
          </View>
        ))}
      </View>
      <Text.Legal color="contrast">{unit}</Text.Legal>
    </View>
  )
}

/** A small pill: it runs now. */
export function LiveShoppingTag() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'live-shopping' })
  return (
    <View style={useStyles().tag}>
      <Typography variant="CaptionSmStrong" color="ColorTextInvertDefault">
        {t('tag-title')}
      </Typography>
      <LegacyIcon name="broadcast" size="xs" color="ColorIconInvertDefault" />
    </View>
  )
}

interface LiveShoppingButtonProps {
  title: string
  variant?: 'DEFAULT' | 'INTERACTIVE'
  onPress: () => void
}

export function LiveShoppingButton({ title, variant = 'DEFAULT', onPress }: LiveShoppingButtonProps) {
  const styles = useStyles()
  const isInteractive = variant === 'INTERACTIVE'
  const color = isInteractive ? 'interactive' : 'contrast'
  return (
    <View style={styles.centred}>
      <Touchable
        testID="live-shopping-button"
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.button, isInteractive ? styles.interactive : styles.filled]}
      >
        <Text.Interactive color={color}>{title}</Text.Interactive>
        <Icon name="broadcast" size={16} color={color} />
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  block: { width: '100%', paddingHorizontal: theme.Spacing16 },
  panel: { height: 150, alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: '#111014' },
  description: { marginTop: theme.Spacing12, marginBottom: theme.Spacing8 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: theme.Spacing4 },
  column: { alignItems: 'center', gap: theme.Spacing4 },
  digit: {
    width: 32,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  separator: { marginBottom: theme.Spacing24 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 25,
    gap: theme.Spacing4,
    paddingVertical: theme.Spacing4,
    paddingHorizontal: theme.Spacing8,
    borderRadius: 8,
    backgroundColor: '#3c6af0',
  },
  centred: { alignItems: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: theme.Size32,
    gap: theme.Spacing4,
    paddingHorizontal: theme.Spacing16,
    borderRadius: 12,
  },
  filled: { backgroundColor: theme.ColorBackgroundPrimaryDefault },
  interactive: {
    backgroundColor: theme.color.background.interactive.weaker,
    boxShadow: '0 4px 8px rgba(41, 53, 65, 0.1)',
  },
}))
