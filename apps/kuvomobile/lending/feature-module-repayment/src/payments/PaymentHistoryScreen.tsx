import { useAppSelector } from '@kuvo/shared-feature-lending'
import { usePagination } from '@kuvo/shared-hooks'
import { Header, LoadFailed } from '@kuvo/ui-components'
import { NavigationButton, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentRef, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { PaymentHistoryLimit } from '../constants'
import { PaymentList } from './PaymentList'
import { usePayments } from './usePayments'

/** All payments, page by page. */
export function PaymentHistoryScreen() {
  const payments = useAppSelector(({ lending }) => lending.payments)
  const navigation = useKuvoNavigation()
  return (
    <SafeAreaView edges={['top', 'bottom']} style={useStyles().page}>
      <Header onBack={navigation.goBack} />
      {payments ? <Pages payments={payments} /> : <FirstLoad />}
    </SafeAreaView>
  )
}

/** For whoever comes by a link, and not from the payments. */
function FirstLoad() {
  const { error, loading, reload } = usePayments(true)
  if (error && !loading) return <LoadFailed onRetry={reload} />
  return <PaymentList />
}

function Pages({ payments }: { payments: NonNullable<Parameters<typeof PaymentList>[0]['payments']> }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'payments.history' })
  const { currentPage, firstPage, lastPage, itemsInPage, goToPage } = usePagination(payments, PaymentHistoryLimit)
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const styles = useStyles()

  function turnTo(page: number) {
    goToPage(page)
    scroller.current?.scrollTo({ y: 0, animated: true })
  }

  return (
    <>
      <ScrollView ref={scroller} style={styles.scroller}>
        <PaymentList payments={itemsInPage} />
      </ScrollView>
      <Pagination
        label={t('pagination-label', { currentPage, lastPage })}
        goToNextPage={() => turnTo(currentPage + 1)}
        goToPreviousPage={() => turnTo(currentPage - 1)}
        {...{ currentPage, firstPage, lastPage }}
      />
    </>
  )
}

interface PaginationProps {
  label: string
  goToNextPage: () => void
  goToPreviousPage: () => void
  firstPage: number
  lastPage: number
  currentPage: number
}

export function Pagination({
  label,
  goToNextPage,
  goToPreviousPage,
  firstPage,
  lastPage,
  currentPage,
}: PaginationProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'payments.history' })
  const styles = useStyles()
  const button = { size: 'lg', colorScheme: 'primary', variant: 'filled', style: styles.button } as const
  return (
    <View style={styles.pagination}>
      <Typography variant="BodySmDefault" color="ColorTextBaseDefault" style={styles.label} aria-live="polite">
        {label}
      </Typography>
      <NavigationButton
        icon="left"
        accessibilityLabel={t('previous')}
        isDisabled={currentPage === firstPage}
        onPress={goToPreviousPage}
        {...button}
      />
      <NavigationButton
        icon="right"
        accessibilityLabel={t('next')}
        isDisabled={currentPage === lastPage}
        onPress={goToNextPage}
        {...button}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseStrong },
  scroller: { flex: 1, marginVertical: theme.Spacing24, paddingHorizontal: theme.Spacing16 },
  pagination: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.Spacing16,
    marginBottom: theme.Spacing16,
  },
  label: { flex: 1 },
  button: { marginLeft: theme.Spacing8 },
}))
