import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Trans, useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { CodeResending } from './useCodeResending'

const toClock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`

interface ResendCodeProps extends CodeResending {
  isDisabled: boolean
}

/** When another code can be asked for, and then the button that does. */
export function ResendCode({ secondsToWait, canResend, isSending, resend, isDisabled }: ResendCodeProps) {
  const { t } = useTranslation('feature-identity-verification', { keyPrefix: 'code.resend' })
  const styles = useStyles()
  if (canResend) {
    return (
      <Button.Secondary isFullWidth isLoading={isSending} disabled={isDisabled && !isSending} onPress={resend}>
        {t('send')}
      </Button.Secondary>
    )
  }
  return (
    <View style={styles.wait}>
      <Icon name={IconName.Clock} size={20} intensity="weak" />
      <Text.Body variant="large" intensity="weak">
        <Trans
          t={t}
          i18nKey="wait"
          values={{ time: toClock(secondsToWait) }}
          components={[<Text.Interactive key="time" variant="large" intensity="strong" style={styles.time} />]}
        />
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  wait: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8, minHeight: 48 },
  time: { fontVariant: ['tabular-nums'] },
}))
