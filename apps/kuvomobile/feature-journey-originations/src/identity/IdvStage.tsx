import { IdentityVerificationHooks } from '@kuvo/feature-identity-verification'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { IdentityVerificationOriginSAS, IdentityVerificationResult } from '@kuvo/shared-state'
import { SceneIdCard } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { OriginationsRoutes } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Header } from '../layout/Header'
import { Heading } from '../layout/Heading'
import { ScreenLayout } from '../layout/ScreenLayout'
import { Waiting } from '../waiting/Waiting'

/** Hands over to the check of their identity, and waits for what the server makes of it. */
export function IdvStage() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'identity' })
  const { applicationId, handleExit, isPollingActive, setIsPollingActive } = use(OriginationContext)
  const { startVerificationProcess } = IdentityVerificationHooks.useStartIdentityVerificationProcess()
  const result = IdentityVerificationHooks.useVerificationProcessSelector((process) =>
    (process.inputData as { referenceId?: string } | undefined)?.referenceId === applicationId
      ? process.result
      : undefined,
  )
  const [hasBegun, setHasBegun] = useState(false)
  const isFocused = useIsFocused()
  const wait = useEffectEvent(() => {
    if (hasBegun && result !== IdentityVerificationResult.ABANDONED) setIsPollingActive(true)
  })
  useEffect(() => {
    if (isFocused) wait()
  }, [isFocused])

  const styles = useStyles()

  function begin() {
    setHasBegun(true)
    startVerificationProcess({
      referenceId: applicationId,
      origin: IdentityVerificationOriginSAS.ORIGINATION,
      originStackNavigator: OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS,
      callbackScreenName: OriginationsRoutes.FEATURE_MODULE_ORIGINATIONS_IDV,
    })
  }

  if (isPollingActive) return <Waiting title={t('checking.title')} description={t('checking.description')} />
  return (
    <ScreenLayout
      header={<Header handleExit={handleExit} />}
      footer={
        <Button.Primary isFullWidth onPress={begin}>
          {t(hasBegun ? 'begun.go-on' : 'begin')}
        </Button.Primary>
      }
    >
      <View style={styles.body}>
        <SceneIdCard width={180} />
        <Heading
          title={t(hasBegun ? 'begun.title' : 'title')}
          description={t(hasBegun ? 'begun.description' : 'description')}
        />
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({ body: { gap: theme.Spacing24 } }))
