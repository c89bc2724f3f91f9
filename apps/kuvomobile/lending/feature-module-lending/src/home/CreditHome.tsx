/*
 * Builds a credit customer's home from the load status and the lending state. With the status
 * 'none' it holds just the application, or NoCredit in its place, and the journey's shortcuts.
 * Otherwise it stacks the amount, the next payment, an obstacle or an error and a row of cards,
 * each under its own condition, so parts of the page can stand while the credit is loading or
 * after that has failed.
 */
import { BenefitsCarousel } from '@kuvo/feature-module-benefits'
import { useAppSelector, useCreditLoad, useReloadOnReturn } from '@kuvo/shared-feature-lending'
import { CupoState } from '@kuvo/shared-state'
import { Amount, Touchable } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useCashAdvanceHomeCard } from '../cash-advance/CashAdvanceHomeCard'
import { AvailableAmount } from '../credit-line/AvailableAmount'
import { EducationalModalStates } from '../credit-line/educational'
import { InfoIcon } from '../credit-line/InfoIcon'
import { NoCredit } from '../credits/NoCredit'
import { choosePreapproval, isPreapprovalUsed, lastEvening } from '../offers/choosePreapproval'
import { UsedPreapproval } from '../offers/UsedPreapproval'
import { ErrorStatusCards } from '../widgets/ErrorStatusCards'
import { LineObstacle } from './mini-cupo/LineObstacle'
import { LendingGrid } from './mini-lending/MiniLending'
import { useMiniLendingFactory } from './mini-lending/useMiniLendingFactory'
import { MiniRepay } from './mini-repay/MiniRepay'

interface CreditHomeProps {
  /** The journey's own shortcuts, between what is theirs and what is offered. */
  children?: ReactNode
  /** One more card for the row of what is there for them; nothing while it has nothing to say. */
  offer?: ReactNode
  /** What to do about a first or another credit, for whoever may apply. Without it the page asks newcomers itself. */
  application?: ReactNode
}

/** The credit customer's home: what there is to spend, what to pay next, and what else is there for them. */
export function CreditHome({ children, offer, application }: CreditHomeProps) {
  const { loadStatus, reload } = useCreditLoad()
  // With no families the carousel's first array holds false in place of the grid, so its entries
  // are not always elements.
  const families = useMiniLendingFactory(true)
  const cashAdvance = useCashAdvanceHomeCard()
  const isAvailable = useAppSelector(({ lending }) => lending.kuvoCupo.state.value === CupoState.AVAILABLE)
  const styles = useStyles()
  useReloadOnReturn()
  // Stands below the hooks, as a return above them would change how many run from one render to
  // the next. The fallback applies to null and undefined alone: an application of false also
  // leaves NoCredit out.
  if (loadStatus === 'none') {
    return (
      <View style={styles.sections}>
        {application ?? <NoCredit />}
        {children}
      </View>
    )
  }
  // The amount is judged apart from the load status, so with an AVAILABLE line in the state it can
  // stand beside the skeleton or the error. LineObstacle waits for a loaded credit, while the
  // carousel only waits for the loading to end and so shows after a failure too.
  return (
    <View style={styles.sections}>
      {loadStatus === 'pending' && <Skeleton rounded={16} style={styles.amount} />}
      {isAvailable ? <AvailableAmount aside={<InfoIcon />} /> : <ApprovedAmount />}
      {application}
      <MiniRepay />
      {loadStatus === 'loaded' && <LineObstacle />}
      {loadStatus === 'failed' && <ErrorStatusCards handlePress={() => void reload()} />}
      {children}
      {loadStatus !== 'pending' && (
        <BenefitsCarousel
          first={[families.length > 0 && <LendingGrid key="lending" families={families} />, cashAdvance]}
          last={offer}
        />
      )}
    </View>
  )
}

/** For somebody whose first credit waits to be used. */
function ApprovedAmount() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'credit-home' })
  // The whole slice is read because isPreapprovalUsed takes it, so a change anywhere in lending
  // draws this again.
  const lending = useAppSelector((state) => state.lending)
  const { preapproval } = lending
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // The icon that calls this measures 20, and a hitSlop of 12 on each side can widen the area that
  // reacts to 44.
  const explain = () =>
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
      state: EducationalModalStates.PRE_APPROVAL,
    })
  // Comes before the check for 'Available', so that a used preapproval gets its explanation
  // instead of possibly drawing nothing.
  if (isPreapprovalUsed(lending)) return <UsedPreapproval />
  // Beyond this point the preapproval is 'Available', yet its fields may still be missing: without
  // an amount 0 is shown, and without an expirationDate just the line with the date is left out.
  if (choosePreapproval(preapproval) !== 'Available') return null
  return (
    <View>
      <View style={styles.label}>
        <Text.Body variant="large" intensity="600">
          {t('approved')}
        </Text.Body>
        <Touchable aria-label={t('how-approved')} hitSlop={12} onPress={explain}>
          <Icon name="info" color="interactive" intensity="700" size={20} />
        </Touchable>
      </View>
      <Amount value={preapproval.amount ?? 0} />
      {preapproval.expirationDate && (
        <Text.Body variant="large" intensity="600">
          {t('until', { date: lastEvening(preapproval.expirationDate) })}
        </Text.Body>
      )}
    </View>
  )
}

/**
 * The gap falls between views that are really drawn, so an ApprovedAmount that returns null leaves
 * no double space.
 */
const useStyles = makeStyles((theme) => ({
  sections: { gap: theme.Spacing24 },
  amount: { height: 124 },
  label: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
