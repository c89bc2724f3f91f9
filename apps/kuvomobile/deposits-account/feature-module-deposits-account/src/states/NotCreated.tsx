import { DepositsAccountConstants } from '@kuvo/feature-module-account-information'
import { SceneDoor } from '@kuvo/ui-icons'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions, View } from 'react-native'
import { useDepositsAccountContext } from '../page/DepositsAccountContext'
import { PageFrame } from '../page/PageFrame'
import { ErrorState } from './ErrorState'

/** Invites somebody without an account to open one, or to go on where they left off. */
export function NotCreated() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'deposits-account.status' })
  const { data, actions } = useDepositsAccountContext()
  const styles = useStyles()
  const { height } = useWindowDimensions()
  const key = data.accountStage && DepositsAccountConstants.STATUS_TITLE_KEYS[data.accountStage]
  // A stage that came after this app.
  if (!key) return <ErrorState />
  return (
    <PageFrame>
      <View style={styles.picture}>
        <SceneDoor width={Math.min(240, Math.round(height * 0.3))} />
      </View>
      <View style={styles.foot}>
        <View style={styles.words}>
          <Text.Title variant="screen" align="center">
            {t(`${key}.title`)}
          </Text.Title>
          <Text.Body variant="large" align="center">
            {t(`${key}.subtitle`)}
          </Text.Body>
        </View>
        <Button.Primary isFullWidth onPress={actions.handleCreateAccount}>
          {t(`${key}.action`)}
        </Button.Primary>
      </View>
    </PageFrame>
  )
}

const useStyles = makeStyles((theme) => ({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  foot: { gap: theme.Spacing24 },
  words: { gap: theme.Spacing8 },
}))
