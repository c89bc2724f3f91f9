import { IdentityVerificationHooks } from '@kuvo/feature-identity-verification'
import type { IdentityVerificationType } from '@kuvo/shared-bff-util-documents'
import { IdentityVerificationOriginCF, IdentityVerificationResult } from '@kuvo/shared-state'
import { Form } from '@kuvo/ui-components-mobile'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleAcquisitionRoutes, FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Components } from '../layout/Components'
import { useBoundedWait } from '../layout/useBoundedWait'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'

const { APPROVED, REJECTED } = IdentityVerificationResult

/** Photos are looked at for up to a minute. */
const PATIENCE_MS = 60_000

interface IdentityStepProps {
  title: string
  description: string
  /** What its button says. */
  begin: string
  /** How thoroughly. Each depth is a check of its own: a passed selfie is no passed document. */
  type: IdentityVerificationType
}

/** Hands over to the check of somebody's identity. The server leads on once it knows how that ended. */
export function IdentityStep({ title, description, begin: beginLabel, type }: IdentityStepProps) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.identity' })
  const { goBack, isLoading, processStatus, setEnabledPolling, step, waitForNextStep } =
    useDepositsAccountNavigationContext()
  const { startVerificationProcess } = IdentityVerificationHooks.useStartIdentityVerificationProcess()
  const referenceId = `${processStatus?.id}-${step}`
  const result = IdentityVerificationHooks.useVerificationProcessSelector(({ inputData, result }) =>
    (inputData as { referenceId?: string } | undefined)?.referenceId === referenceId ? result : undefined,
  )
  const [hasBegun, setHasBegun] = useState(false)
  const isFocused = useIsFocused()
  const wait = useEffectEvent(() => {
    if (!hasBegun) return
    if (result === APPROVED) waitForNextStep()
    // The refusal may have ended the whole opening.
    if (result === REJECTED) setEnabledPolling(true)
  })
  useEffect(() => {
    if (isFocused) wait()
  }, [isFocused])
  const hasGivenUp = useBoundedWait(PATIENCE_MS)

  function begin() {
    setHasBegun(true)
    startVerificationProcess({
      referenceId,
      type,
      origin: IdentityVerificationOriginCF.DEPOSITS_ACCOUNT_ONBOARDING,
      originStackNavigator: FeatureModuleDepositsAccountRoutes.FINANCIAL_PRODUCT_ACQUISITION,
      callbackScreenName: FeatureModuleAcquisitionRoutes.DEPOSIT_ACCOUNT_ACQUISITION_STEPS,
    })
  }

  const isPassed = result === APPROVED
  const isRefused = hasBegun && result === REJECTED
  const styles = useStyles()
  const { Root, Header, Footer } = Components.AcquisitionProductLayout
  return (
    <Root onSystemBack={isLoading ? undefined : goBack}>
      <Header onBack={isLoading ? undefined : goBack} />
      <View style={styles.page}>
        <Icon name={IconName.Eyeglasses} color="neutral" size={48} />
        <Text.Title variant="screen" color="neutral" intensity="strong" align="center">
          {isRefused ? t('refused.title') : title}
        </Text.Title>
        <Text.Body variant="large" color="neutral" intensity="strong" align="center">
          {isRefused ? t('refused.description') : description}
        </Text.Body>
      </View>
      <Footer>
        <Form.FormMessage>{isPassed && hasGivenUp && t('slow')}</Form.FormMessage>
        <Button.Primary isFullWidth isLoading={isLoading} onPress={isPassed ? waitForNextStep : begin}>
          {isPassed ? t('go-on') : isRefused ? t('again') : beginLabel}
        </Button.Primary>
      </Footer>
    </Root>
  )
}

const useStyles = makeStyles((theme) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
  },
}))
