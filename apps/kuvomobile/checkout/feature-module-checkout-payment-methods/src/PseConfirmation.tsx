import { useCountdown } from '@kuvo/shared-hooks'
import { Button, Loader, Text } from '@kuvo/ui-kit'
import { spacing } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { PSE_CONFIRMATION_COUNTDOWN_SECONDS } from './constants'

interface ConfirmationProps {
  onConfirm: () => void
  onCancel: () => void
}

/** Goes on to the bank by itself, unless somebody cancels. */
export function PseConfirmation({ onConfirm, onCancel }: ConfirmationProps) {
  const { t } = useTranslation('feature-module-checkout-payment-methods', { keyPrefix: 'pse-confirmation' })
  useCountdown({ seconds: PSE_CONFIRMATION_COUNTDOWN_SECONDS, onExpired: onConfirm })
  return (
    <View style={styles.area}>
      <View role="status" style={styles.middle}>
        <Loader size="lg" />
        <Text.Title variant="section" intensity="950" align="center">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" intensity="600" align="center">
          {t('subtitle')}
        </Text.Body>
      </View>
      <Button.Ghost isFullWidth onPress={onCancel}>
        {t('cancel-button')}
      </Button.Ghost>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing[4] },
})
