import { ampli } from '@kuvo/data-access-analytics'
import { lendingSlice, useAppDispatch, useAppSelector } from '@kuvo/shared-feature-lending'
import { EntryPoint } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResultMessage } from '../feedback/ResultMessage'
import { RepaymentStepWizard } from '../wizard/StepPage'
import { RepaymentStepWizardButton } from '../wizard/StepWizard'
import { useWompiTokens } from './data/wallet'
import { NequiSubscriptionSkeleton } from './NequiSubscriptionSkeleton'

const Routes = FeatureModuleLendingRoutes

interface OutcomeProps {
  onExit: () => void
}

interface ResultProps extends Pick<ComponentProps<typeof ResultMessage>, 'color' | 'icon'> {
  keyPrefix: string
  onExit?: () => void
  main: { key: string; onPress: () => void }
}

function Result({ color, icon, keyPrefix, onExit, main }: ResultProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix })
  return (
    <RepaymentStepWizard>
      <ResultMessage
        color={color}
        icon={icon}
        title={t('title')}
        message={t('message')}
        actions={
          <>
            {onExit && (
              <RepaymentStepWizardButton variant="ghost" colorScheme="subtle" onPress={onExit}>
                {t('exit-cta')}
              </RepaymentStepWizardButton>
            )}
            <RepaymentStepWizardButton onPress={main.onPress}>{t(main.key)}</RepaymentStepWizardButton>
          </>
        }
      />
    </RepaymentStepWizard>
  )
}

/** Old links lead here too: it says "linked" only when a wallet is. */
export function NequiSubscriptionSuccess({ onExit }: OutcomeProps) {
  const { entryPoints, nequiSubscription } = useAppSelector(({ lending }) => lending)
  const isFromRepayment = entryPoints.nequi === EntryPoint.REPAY_NEQUI_CONFIRMATION
  const navigation = useKuvoNavigation()
  if (!nequiSubscription.reference) {
    return <LookForWallet onAnswer={(isLinked) => !isLinked && navigation.replace(Routes.NEQUI_SUBSCRIPTION)} />
  }
  return (
    <Result
      color="primary"
      icon="info"
      keyPrefix="nequi.subscription.success"
      main={{ key: isFromRepayment ? 'cta-back-to-repay' : 'cta', onPress: onExit }}
    />
  )
}

function LookForWallet({ onAnswer }: { onAnswer: (isLinked: boolean) => void }) {
  const { getAvailableWompiNequiToken } = useWompiTokens()
  const navigation = useKuvoNavigation()
  const dispatch = useAppDispatch()
  const look = useEffectEvent(async (isWanted: () => boolean) => {
    const wallet = await getAvailableWompiNequiToken().catch(() => undefined)
    if (!isWanted()) return
    if (!wallet) return navigation.replace(Routes.NEQUI_UNEXPECTED_ERROR)
    dispatch(lendingSlice.actions.updateNequiSubscriptionReference(wallet.reference ?? ''))
    onAnswer(Boolean(wallet.reference))
  })
  useEffect(() => {
    let isOpen = true
    void look(() => isOpen)
    return () => {
      isOpen = false
    }
  }, [])
  return <NequiSubscriptionSkeleton />
}

/** The consent may have come after the wait: it says "not linked" only when no wallet is. */
export function NequiSubscriptionError({ onExit }: OutcomeProps) {
  const navigation = useKuvoNavigation()
  const [isSure, setIsSure] = useState(false)
  function tryAgain() {
    ampli.selectTryAgain({ error: 'NEQUI_CONNECTION_FAILED' })
    navigation.navigate(Routes.NEQUI_SUBSCRIPTION_ACCEPTANCE)
  }
  if (!isSure) {
    return (
      <LookForWallet
        onAnswer={(isLinked) => (isLinked ? navigation.replace(Routes.NEQUI_SUBSCRIPTION_SUCCESS) : setIsSure(true))}
      />
    )
  }
  return (
    <Result
      color="danger"
      icon="error"
      keyPrefix="nequi.subscription.error"
      onExit={onExit}
      main={{ key: 'cta', onPress: tryAgain }}
    />
  )
}

export const NequiUnsubscribeSuccess = ({ onExit }: OutcomeProps) => (
  <Result color="primary" icon="info" keyPrefix="nequi.unsubscribe.success" main={{ key: 'cta', onPress: onExit }} />
)

export function NequiUnsubscribeError() {
  const navigation = useKuvoNavigation()
  return (
    <Result
      color="danger"
      icon="error"
      keyPrefix="nequi.unsubscribe.error"
      main={{ key: 'cta', onPress: () => navigation.navigate(Routes.NEQUI_SUBSCRIPTION_INFORMATION) }}
    />
  )
}

export function NequiUnexpectedError({ onExit }: OutcomeProps) {
  const navigation = useKuvoNavigation()
  function tryAgain() {
    ampli.selectTryAgain({ error: 'NEQUI_UNEXPECTED_ERROR' })
    navigation.navigate(Routes.NEQUI_SUBSCRIPTION, { shouldNotFireEvent: true })
  }
  return (
    <Result
      color="warning"
      icon="warning"
      keyPrefix="unexpected-error"
      onExit={onExit}
      main={{ key: 'cta', onPress: tryAgain }}
    />
  )
}
