import { formatCurrency } from '@kuvo/currency-util-format'
import { ampli } from '@kuvo/data-access-analytics'
import { CAROUSEL_CARD_HEIGHT } from '@kuvo/feature-module-benefits'
import { CashAdvanceRejectionReason, CashAdvanceStatus } from '@kuvo/shared-bff-util-documents'
import { Touchable } from '@kuvo/ui-components'
import { Tag, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  CashAdvanceRoutesNavigator,
  FeatureJourneyAuthenticatedCfRoutes,
  useKuvoNavigation,
} from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ArrowMark } from '../widgets/ArrowMark'
import { useCashAdvanceState } from './useCashAdvanceState'

const { FEATURE_MODULE_LENDING_CASH_ADVANCE_EDUCATIONAL, FEATURE_MODULE_LENDING_CASH_ADVANCE_STATUS } =
  CashAdvanceRoutesNavigator

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.home' })

/** The home's card for the cash advance; for most clients there is none. */
export function useCashAdvanceHomeCard() {
  const state = useCashAdvanceState()
  const navigation = useKuvoNavigation()
  switch (state?.status) {
    case CashAdvanceStatus.Available: {
      const { amount, expiryDate, maxTenure } = state
      const open = () => {
        ampli.selectCashAdvanceRequestStart({ screenName: FeatureJourneyAuthenticatedCfRoutes.HOME })
        navigation.navigate(FEATURE_MODULE_LENDING_CASH_ADVANCE_EDUCATIONAL, { amount, expiryDate, maxTenure })
      }
      return <OfferContent amount={amount} onPress={open} />
    }
    case CashAdvanceRejectionReason.Processing:
    case CashAdvanceRejectionReason.Error: {
      const { status } = state
      const params = 'amount' in state ? { status, amount: state.amount } : { status }
      return (
        <StatusContent
          variant={status}
          onPress={() => navigation.navigate(FEATURE_MODULE_LENDING_CASH_ADVANCE_STATUS, params)}
        />
      )
    }
    default:
      return null
  }
}

interface FrameProps {
  variant: 'offer' | 'in_progress' | 'error'
  onPress: () => void
  children: ReactNode
}

function Frame({ variant, onPress, children }: FrameProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={[styles.frame, styles[variant]]}>
      {children}
    </Touchable>
  )
}

function OfferContent({ amount, onPress }: { amount: number; onPress: () => void }) {
  const { t } = useTexts()
  const styles = useStyles()
  return (
    <Frame variant="offer" onPress={onPress}>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text.Title intensity="950">{t('offer-title')}</Text.Title>
          <Tag type="info" label={t('tag-new')} />
        </View>
        <Text.Body intensity="600">{t('offer-subtitle')}</Text.Body>
      </View>
      <View style={styles.row}>
        <View style={styles.amount}>
          <Text.Title intensity="950">{formatCurrency(amount)}</Text.Title>
          <Text.Legal intensity="600">{t('offer-amount-label')}</Text.Legal>
        </View>
        <ArrowMark size="sm" isQuiet />
      </View>
    </Frame>
  )
}

function StatusContent({ variant, onPress }: { variant: string; onPress: () => void }) {
  const { t } = useTexts()
  const styles = useStyles()
  const isInProgress = variant === CashAdvanceRejectionReason.Processing
  const key = isInProgress ? 'in-progress' : 'error'
  return (
    <Frame variant={isInProgress ? 'in_progress' : 'error'} onPress={onPress}>
      <View style={styles.row}>
        <View style={[styles.texts, styles.amount]}>
          <Text.Title intensity="950">{t(`${key}-title`)}</Text.Title>
          <Text.Body intensity="600">{t(`${key}-subtitle`)}</Text.Body>
        </View>
        <ArrowMark size="sm" isQuiet />
      </View>
    </Frame>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  frame: {
    height: CAROUSEL_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: theme.Spacing16,
    borderWidth: 2,
    borderRadius: borderRadius.lg,
  },
  offer: { backgroundColor: colors.cf[50], borderColor: colors.aqua[100] },
  in_progress: { backgroundColor: colors.neutral[50], borderColor: colors.neutral[200] },
  error: { backgroundColor: colors.red[50], borderColor: colors.red[100] },
  texts: { gap: theme.Spacing4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  amount: { flex: 1 },
}))
