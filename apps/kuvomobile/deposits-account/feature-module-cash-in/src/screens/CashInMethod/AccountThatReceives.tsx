import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { DepositAccountStatus, DepositsAccountStage } from '@kuvo/shared-bff-util-documents'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { EmptyState, LoadFailed } from '@kuvo/ui-components'
import { Button, Loader } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** Whoever has no account that takes money reads so at once, and not at the end of the way. */
export function AccountThatReceives({ children }: { children: ReactNode }) {
  const { t } = useTranslation('feature-module-cash-in', { keyPrefix: 'cash-in.account' })
  const { accountId, accountStage, account } = useDepositsAccount()
  const { blockedOperations } = DepositsModuleHooks.useDepositsActions()
  const { handleWhatsappContactCF } = useContactSupport()
  const leave = useOpenSavings()
  if (accountId && !blockedOperations.includes('cash-in')) return children
  if (!accountId && !accountStage) return <Unread />
  if (!accountId || account.status === DepositAccountStatus.Created) {
    // The savings page goes on with an opening, or begins one.
    const state = accountStage === DepositsAccountStage.NotStarted ? 'none' : 'not-ready'
    return (
      <EmptyState
        title={t(`${state}.title`)}
        description={t(`${state}.description`)}
        action={<Button.Secondary onPress={leave}>{t(`${state}.action`)}</Button.Secondary>}
      />
    )
  }
  return (
    <EmptyState
      title={t('closed.title')}
      description={t('closed.description')}
      action={<Button.Secondary onPress={() => handleWhatsappContactCF()}>{t('closed.action')}</Button.Secondary>}
    />
  )
}

/** A link may be faster than the account. */
function Unread() {
  const { isLoadingError, refetch } = DepositsModuleHooks.useDepositsAccount()
  if (isLoadingError) return <LoadFailed onRetry={refetch} />
  return (
    <View aria-busy style={styles.wait}>
      <Loader size="lg" />
    </View>
  )
}

const styles = StyleSheet.create({ wait: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
