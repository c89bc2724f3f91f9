import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { KeySheet } from '../../zone/KeySheet'
import { BreBKeysExitConfirmationProvider, useBreBKeysExitConfirmationContext } from './BreBKeysExitConfirmationContext'

/** Whoever leaves now has no key yet. */
export const BreBKeysExitConfirmation = () => (
  <BreBKeysExitConfirmationProvider>
    <Content />
  </BreBKeysExitConfirmationProvider>
)

function Content() {
  const { state, actions } = useBreBKeysExitConfirmationContext()
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-exit-confirmation' })
  const State = UiStates[state]
  return (
    <KeySheet title={t('title')} onClose={actions.handleGoBack}>
      <State />
    </KeySheet>
  )
}

function Confirmation() {
  const { actions } = useBreBKeysExitConfirmationContext()
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-keys-exit-confirmation' })
  return (
    <>
      <Text.Body variant="large" intensity="weak">
        {t('description')}
      </Text.Body>
      <View style={useStyles().actions}>
        <Button.Secondary isFullWidth onPress={() => actions.handleExit()}>
          {t('secondary-action-label')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={() => actions.handleRegisterKey()}>
          {t('primary-action-label')}
        </Button.Primary>
      </View>
    </>
  )
}

const UiStates = { confirmation: Confirmation }

const useStyles = makeStyles((theme) => ({ actions: { gap: theme.Spacing12 } }))
