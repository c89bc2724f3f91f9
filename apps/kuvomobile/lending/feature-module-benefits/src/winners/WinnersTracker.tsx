import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { ClockTimer } from './ClockTimer'
import { type RotatingMessage, useMessageRotation } from './useMessageRotation'
import { WinnerMessage } from './WinnerMessage'
import { WinnersCounter } from './WinnersCounter'

interface TrackerProps {
  messages: RotatingMessage[]
  intervalSeconds?: number
  showTimer?: boolean
}

/** Tells in turn who has won. */
export function WinnersTracker({ messages, intervalSeconds = 3, showTimer = false }: TrackerProps) {
  const styles = useStyles()
  const { currentMessage, isTimerActive, handleTimerComplete } = useMessageRotation({ messages, intervalSeconds })
  if (!currentMessage) return null
  return (
    <View style={styles.compact}>
      {showTimer && <ClockTimer isActive={isTimerActive} onComplete={handleTimerComplete} />}
      <WinnerMessage text={currentMessage.title} />
    </View>
  )
}

interface CountingTrackerProps extends TrackerProps {
  numbers?: number
  counterText?: string
}

/** The same with the count of all winners below. */
export function CountingWinnersTracker(props: CountingTrackerProps) {
  const { messages, intervalSeconds = 3, showTimer = false, numbers, counterText } = props
  const styles = useStyles()
  const { currentMessage, isTimerActive, handleTimerComplete } = useMessageRotation({ messages, intervalSeconds })
  if (!currentMessage) return null
  return (
    <View style={styles.counting}>
      <WinnerMessage text={currentMessage.title}>
        {showTimer && <ClockTimer isActive={isTimerActive} onComplete={handleTimerComplete} />}
      </WinnerMessage>
      <View style={styles.divider} />
      <WinnersCounter numbers={numbers || 0} text={counterText} />
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  compact: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
  },
  counting: {
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[100],
  },
  divider: { height: 1, backgroundColor: colors.neutral[300] },
}))
