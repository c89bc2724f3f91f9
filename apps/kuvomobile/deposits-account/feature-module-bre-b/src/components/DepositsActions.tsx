import { NavigationButton } from '@kuvo/deposits-ui-components'
import type { DepositsAction } from '@kuvo/feature-module-account-information'
import type { DepositAccountStatus } from '@kuvo/shared-bff-util-documents'
import { ActionsRow } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useDepositsActions } from './useDepositsActions'

interface DepositsActionsProps {
  status?: DepositAccountStatus
  isLoading?: boolean
  /** What the account may not start. */
  blockedOperations: readonly DepositsAction[]
}

export function DepositsActions({ status, isLoading = false, blockedOperations }: DepositsActionsProps) {
  const { navigationOptionsList } = useDepositsActions(blockedOperations, status)
  if (isLoading) return <Loading />
  if (!status) return null
  return (
    <ActionsRow>
      {navigationOptionsList.map((option) => (
        <NavigationButton key={option.text} {...option} />
      ))}
    </ActionsRow>
  )
}

function Loading() {
  const styles = useStyles()
  return (
    <ActionsRow aria-busy>
      {[1, 2, 3, 4].map((place) => (
        <Skeleton key={place} colorScheme="neutral_strong" style={styles.circle} />
      ))}
    </ActionsRow>
  )
}

const useStyles = makeStyles(({ size }) => ({
  circle: { width: size[48], height: size[48], borderRadius: size[48] / 2 },
}))
