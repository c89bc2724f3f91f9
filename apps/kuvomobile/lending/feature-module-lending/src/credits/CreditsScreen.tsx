import {
  PaymentsPlaceholderScreen,
  PaymentsScreen,
  PaymentsScreenTabTitle,
  useOpenRepayment,
} from '@kuvo/feature-module-repayment'
import { useAppSelector, useReloadOnReturn } from '@kuvo/shared-feature-lending'
import { EntryPoint, UserRole, useAuth } from '@kuvo/shared-state'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Tabs } from '@kuvo/ui-kit'
import { colors, makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type ScrollViewProps, View } from 'react-native'
import { TransactionsScreen } from '../transactions/list/TransactionsScreen'
import { hasNothingYet } from './balanceState'
import { Credits } from './Credits'

/** In the order in which others name them, counted from 0. */
const tabs = ['credits', 'payments', 'transactions'] as const

interface CreditsScreenProps {
  /** Hears how far the open tab has been scrolled, for what lies behind it. */
  onScrolled?: (distance: number) => void
  /** One more product for whoever can use it, among the credits. */
  offer?: ReactNode
}

/** The credits tab: what the client has, owes and is offered, and beside it what was paid and bought. */
export function CreditsScreen({ onScrolled, offer }: CreditsScreenProps) {
  const { t } = useTranslation('feature-module-lending')
  const { params } = useKuvoRoute<{ tab?: number } | undefined>()
  const [tab, setTab] = useState<string>(tabs[0])
  const isClient = useAuth().role === UserRole.CLIENT_USER
  const hasNothing = useAppSelector(({ lending }) => hasNothingYet(lending))
  const openRepayment = useOpenRepayment(EntryPoint.PAYMENTS)
  const styles = useStyles()
  useReloadOnReturn()
  // Whoever opens the screen may name a tab, also while it is open.
  useEffect(() => setTab(tabs[params?.tab ?? 0] ?? tabs[0]), [params])

  // Each tab begins at its top.
  const begin = useEffectEvent((_: string) => onScrolled?.(0))
  useEffect(() => begin(tab), [tab])
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => onScrolled?.(nativeEvent.contentOffset.y)

  return (
    <View style={styles.page}>
      {/* Others have one page, and a way back to it from those that a link opens. */}
      {(isClient || tab !== 'credits') && (
        <View style={styles.tabs}>
          <Tabs value={tab} onValueChange={setTab}>
            <Tabs.List style={styles.track}>
              <Tabs.Trigger value="credits">
                <Typography
                  variant="ActionSmDefault"
                  color={tab === 'credits' ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeakest'}
                >
                  {t('screens-tabs.credits')}
                </Typography>
              </Tabs.Trigger>
              <Tabs.Trigger value="payments">
                <PaymentsScreenTabTitle selected={tab === 'payments'} />
              </Tabs.Trigger>
              <Tabs.Trigger value="transactions">
                <Typography
                  variant="ActionSmDefault"
                  color={tab === 'transactions' ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeakest'}
                >
                  {t('screens-tabs.transactions')}
                </Typography>
              </Tabs.Trigger>
            </Tabs.List>
          </Tabs>
        </View>
      )}
      {tab === 'credits' && <Credits onScroll={onScroll} offer={offer} />}
      {tab === 'payments' &&
        (isClient && !hasNothing ? (
          <PaymentsScreen isClient={isClient} onPaymentPress={openRepayment} onScroll={onScroll} />
        ) : (
          <PaymentsPlaceholderScreen />
        ))}
      {tab === 'transactions' && <TransactionsScreen onScroll={onScroll} />}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  tabs: { paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  track: { backgroundColor: colors.neutral[100] },
}))
