import { TransactionSettingsLimitsRequestStatus as Status } from '@kuvo/shared-bff-util-documents'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useServerDecision, useSystemBack } from '@kuvo/shared-hooks'
import { Loader, Text } from '@kuvo/ui-kit'
import { FeatureModuleDepositsLimitsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { StyleSheet, View } from 'react-native'
import { Hooks } from '../hooks/Hooks'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'
import { useTransactionalLimitsContext } from './TransactionalLimitsContext'
import { useTellsLimits } from './useLimitsOutcome'

const open: string[] = [Status.WaitingForVerification, Status.InProgress]

/** Follows the request to its end. What is still open after a minute is shown as that. */
function useLimitsConfirmation() {
  const { request } = useTransactionalLimitsContext()
  const navigation = useKuvoNavigation()
  useTellsLimits(request.transactionId)
  const { refetch } = Hooks.useLimitModificationStatus(request)
  useServerDecision({
    ask: async () => (await refetch({ throwOnError: true })).data?.getTransactionSettingsLimitsRequest.status,
    isDecided: (status) => status !== undefined && !open.includes(status),
    onEnd: () => navigation.replace(FeatureModuleDepositsLimitsRoutes.LIMITS_RESULT),
  })
}

export function LimitsLoader() {
  useLimitsConfirmation()
  const { title, description } = useWords('limits').loading
  const openSavings = useOpenSavings()
  // The request goes on without anybody looking; going back would offer to send it again.
  useSystemBack(() => {
    openSavings()
    return true
  })
  return (
    <SettingsLayout>
      <View role="status" aria-busy style={styles.wait}>
        <Loader size="lg" />
        <Text.Title variant="screen" align="center">
          {title}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {description}
        </Text.Body>
      </View>
    </SettingsLayout>
  )
}

const styles = StyleSheet.create({ wait: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 } })
