import { OutdatedNotice } from '@kuvo/shared-feature-lending'
import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { LoadFailed, NavbarBottomPadding, TopTabScroller } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { useLendingTransactions } from '../data/transactions'
import { Filters } from './Filters'
import { List, MAX_TO_RENDER_PER_BATCH } from './List'
import { ListSkeleton } from './ListSkeleton'
import { RenderMoreListItemButton } from './RenderMoreListItemButton'
import { isShownBy, type TransactionFilter } from './transactionFilters'

/** All purchases and payments of the credit line. */
export function TransactionsScreen({ onScroll }: Pick<ScrollViewProps, 'onScroll'>) {
  const navigation = useKuvoNavigation()
  return (
    <TopTabScroller navigation={navigation}>
      <ScrollView contentContainerStyle={useStyles().content} onScroll={onScroll} scrollEventThrottle={16}>
        <Transactions />
        <NavbarBottomPadding />
      </ScrollView>
    </TopTabScroller>
  )
}

function Transactions() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'transactions.list' })
  const { transactions, hasError, refetch } = useLendingTransactions()
  const [filter, setFilter] = useState<TransactionFilter>(null)
  const [shown, setShown] = useState(MAX_TO_RENDER_PER_BATCH)
  useRefetchOnReturn(refetch)

  if (!transactions) return hasError ? <LoadFailed title={t('load-failed')} onRetry={refetch} /> : <ListSkeleton />

  function choose(next: TransactionFilter) {
    setFilter(next)
    setShown(MAX_TO_RENDER_PER_BATCH)
  }

  const filtered = transactions.filter((transaction) => isShownBy(filter, transaction))
  return (
    <List
      Header={
        <>
          <Filters onFilterChange={choose} />
          {hasError ? <OutdatedNotice message={t('incomplete')} onRetry={refetch} /> : null}
        </>
      }
      renderedItems={filtered.slice(0, shown)}
      filtersApplied={filter}
      isIncomplete={Boolean(hasError)}
      Footer={
        filtered.length > shown ? (
          <RenderMoreListItemButton loadMore={() => setShown(shown + MAX_TO_RENDER_PER_BATCH)} />
        ) : undefined
      }
    />
  )
}

const useStyles = makeStyles((theme) => ({
  content: { flexGrow: 1, gap: theme.Spacing16, paddingTop: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
}))
