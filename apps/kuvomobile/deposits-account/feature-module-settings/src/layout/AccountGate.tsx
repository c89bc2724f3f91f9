import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { LoadFailed } from '@kuvo/ui-components'
import { Loader } from '@kuvo/ui-kit'
import { type ReactElement, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { SettingsLayout } from './SettingsLayout'

/** Around what needs to know the account: a link may open it before the account has come, or for somebody without one. */
export const withAccount = ({ children }: { children: ReactElement }) => <AccountGate>{children}</AccountGate>

function AccountGate({ children }: { children: ReactElement }) {
  const { accountId } = useDepositsAccount()
  return accountId ? children : <NoAccountYet />
}

function NoAccountYet() {
  const { accountStage } = useDepositsAccount()
  const { isLoadingError, refetch } = DepositsModuleHooks.useDepositsAccount()
  const leave = useEffectEvent(useOpenSavings())
  useEffect(() => {
    if (accountStage) leave()
  }, [accountStage])
  return (
    <SettingsLayout>
      {isLoadingError ? (
        <LoadFailed onRetry={refetch} />
      ) : (
        <View role="status" aria-busy style={styles.wait}>
          <Loader size="lg" />
        </View>
      )}
    </SettingsLayout>
  )
}

const styles = StyleSheet.create({ wait: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } })
