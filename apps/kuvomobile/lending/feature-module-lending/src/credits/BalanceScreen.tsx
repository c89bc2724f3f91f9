import { LogManager } from '@kuvo/data-access-logger'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { CupoState } from '@kuvo/shared-state'
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useFocusEffect } from '@react-navigation/native'
import { createElement, Fragment, useCallback } from 'react'
import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { BigCupo } from '../credit-line/BigCupo'
import { NoCupoCredits } from '../credit-line/NoCupoCredits'
import { CupoCommunication } from '../notices/CupoCommunication'
import { Preapproval } from '../offers/Preapproval'
import { Eligibility } from '../offers/ZuveriPreapproval'
import { AllLoansCanceled } from './AllLoansCanceled'
import { BalanceStates, balanceStateOf } from './balanceState'
import { Canceled } from './Canceled'
import { PurchasesRedirection } from './PurchasesRedirection'
import { useCreditInstead } from './useCreditInstead'

interface BalanceScreenProps {
  redirectToPurchases: () => void
}

/** The first generation of the credits screen: every product as a card under its own title. */
export function BalanceScreen({ redirectToPurchases }: BalanceScreenProps) {
  const Instead = useCreditInstead()
  const state = balanceStateOf(useAppSelector(({ lending }) => lending))
  const styles = useStyles()
  useFocusEffect(useCallback(() => LogManager.logToCrashlytics('Balance screen loaded'), []))
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {Instead ? (
          <Instead />
        ) : state === BalanceStates.AllLoansCanceled ? (
          <AllLoansCanceled />
        ) : state === BalanceStates.Canceled ? (
          <>
            <CupoCommunication />
            <Canceled />
          </>
        ) : (
          <Default redirectToPurchases={redirectToPurchases} />
        )}
      </ScrollView>
    </SafeAreaView>
  )
}

/** A credit line that isn't there yet is an offer, and stands among them. */
export function useDefaultFactory() {
  const value = useAppSelector(({ lending }) => lending.kuvoCupo.state.value)
  return value === CupoState.NOT_ASSIGNED
    ? { ActiveProducts: [NoCupoCredits], Offers: [BigCupo, Preapproval, Eligibility] }
    : { ActiveProducts: [BigCupo, NoCupoCredits], Offers: [Preapproval, Eligibility] }
}

function Default({ redirectToPurchases }: BalanceScreenProps) {
  const { ActiveProducts, Offers } = useDefaultFactory()
  return (
    <>
      {createElement(Fragment, null, ...[...ActiveProducts, ...Offers].map((Card) => createElement(Card)))}
      <PurchasesRedirection redirectTo={redirectToPurchases} />
      <NavbarBottomPadding />
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1, gap: theme.Spacing24, padding: theme.Spacing24, paddingBottom: 0 },
}))
