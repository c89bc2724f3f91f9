import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { PurchaseToConfirm, usePurchaseToConfirm } from '../../components/PurchaseToConfirm'
import { useFetchPurchases } from '../../data/usePurchases'
import { PurchasesUIStates } from './PurchasesUIStates'

/** All purchases with their parcels, for whoever comes from their credit. */
export function PurchasesScreen() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'purchases.optimal' })
  return (
    <Page title={t('title')}>
      <PurchaseToConfirm />
      <Purchases />
    </Page>
  )
}

function Purchases() {
  const { data, error, isPending, isLoadingError, refetch } = useFetchPurchases()
  useRefetchOnReturn(refetch)
  const toConfirm = usePurchaseToConfirm()
  if (isPending) return <PurchasesUIStates.LoadingState />
  if (isLoadingError) return <PurchasesUIStates.ErrorState error={error} refetch={refetch} />
  if (data.purchases.length === 0) return toConfirm ? null : <PurchasesUIStates.EmptyState />
  return <PurchasesUIStates.OptimalState purchases={data.purchases} />
}
