import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { Button } from '@kuvo/ui-kit'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Keyboard, StyleSheet, View } from 'react-native'
import { ErrorScreen } from '../../login/errors/ErrorScreen'

interface StepFailureProps {
  error: unknown
  onRetry: () => void
  onGoBack: () => void
}

export function StepFailure({ error, onRetry, onGoBack }: StepFailureProps) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'account-creation-step-failure' })
  // What `fetch` throws when no server has answered.
  const cause = error instanceof TypeError ? 'connection' : 'server'

  useBackHandlerRemover(() => {
    onGoBack()
    return true
  })
  useEffect(() => Keyboard.dismiss(), [])

  return (
    <View style={StyleSheet.absoluteFill}>
      <ErrorScreen title={t(`${cause}.title`)} description={t(`${cause}.description`)}>
        <Button.Primary isFullWidth onPress={onRetry}>
          {t('actions.retry')}
        </Button.Primary>
        <Button.Ghost isFullWidth onPress={onGoBack}>
          {t('actions.go-back')}
        </Button.Ghost>
      </ErrorScreen>
    </View>
  )
}
