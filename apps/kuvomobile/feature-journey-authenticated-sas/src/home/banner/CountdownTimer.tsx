/*
 * Shows the time left until `endDate` in a rounded pill beside a clock icon. It keeps no timer
 * itself: `useCountdownTimer` gets the date and the callback, and gives back the text to show.
 */
import { useCountdownTimer } from '@kuvo/shared-hooks'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/**
 * Colours may be null or absent. Without a background the pill is transparent, and without a text
 * colour the theme's own stays.
 */
interface CountdownTimerProps {
  style?: { backgroundColor?: string | null; textColor?: string | null } | null
  endDate?: string | null
  onExpiring?: () => void
}

/** What is left of a season. */
export function CountdownTimer({ style, endDate, onExpiring }: CountdownTimerProps) {
  const styles = useStyles()
  const { countdownText } = useCountdownTimer({ endDate, onExpiring })
  return (
    <View style={styles.place}>
      <View style={[styles.pill, { backgroundColor: style?.backgroundColor ?? 'transparent' }]}>
        <Icon name={IconName.TimerFast} size={16} color="contrast" />
        <Text.Body intensity="strong" style={[styles.text, style?.textColor ? { color: style.textColor } : undefined]}>
          {countdownText}
        </Text.Body>
      </View>
    </View>
  )
}

/**
 * The season's text colour comes after `text` in the style array, so it wins over the colour set
 * here.
 */
const useStyles = makeStyles((theme) => ({
  place: { alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing4,
    paddingVertical: theme.Spacing4,
    paddingHorizontal: theme.Spacing8,
    borderRadius: theme.BorderRadiusRoundFull,
  },
  // The digits change without moving each other.
  text: { color: theme.color.text.neutral.default, fontVariant: ['tabular-nums'] },
}))
