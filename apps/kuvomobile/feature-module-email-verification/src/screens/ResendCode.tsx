/*
 * Shows either a countdown or the button for another code, by the seconds still to wait. It keeps
 * no clock: the parent counts down and passes each new value.
 */
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

interface ResendCodeProps {
  secondsToWait: number
  isDisabled: boolean
  onResend: () => void
}

/** When another code can be asked for, and then the button that does. */
export function ResendCode({ secondsToWait, isDisabled, onResend }: ResendCodeProps) {
  const { t } = useTranslation('feature-module-email-verification', { keyPrefix: 'resend-code' })
  if (secondsToWait === 0) {
    return (
      <Button.Ghost isFullWidth disabled={isDisabled} onPress={onResend}>
        {t('send')}
      </Button.Ghost>
    )
  }
  // Minutes are not padded, seconds are: 65 gives 1:05 and 600 gives 10:00. The count must be
  // whole and stop at exactly 0, as the button appears for that value alone.
  const time = `${Math.floor(secondsToWait / 60)}:${String(secondsToWait % 60).padStart(2, '0')}`
  return (
    <View style={styles.wait}>
      <Text.Body intensity="weak" style={styles.time}>
        {t('wait', { time })}
      </Text.Body>
    </View>
  )
}

/**
 * The fixed height keeps the row steady, and digits of equal width stop the centred time from
 * shifting as it counts.
 */
const styles = StyleSheet.create({
  wait: { height: 48, alignItems: 'center', justifyContent: 'center' },
  time: { fontVariant: ['tabular-nums'] },
})
