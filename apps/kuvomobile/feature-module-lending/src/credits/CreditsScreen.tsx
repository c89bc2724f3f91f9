/*
 * Lays out the credits tab as a scrolling page and decides what its body holds. The load status
 * comes first and gives a skeleton, the page without credit or a retry. Once the credit is loaded,
 * the balance state and a possible offer decide between the page of a closed line and the list of
 * products.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { LoadFailed, NavbarBottomPadding } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { PurchasesRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BigCupo } from '../credit-line/BigCupoV2'
import { useCreditLoad } from '../loading/useCreditLoad'
import { useReloadOnReturn } from '../loading/useReloadOnReturn'
import { FirstPurchase } from '../loans/FirstPurchase'
import { ZuveriCredits } from '../loans/ZuveriCredits'
import { Eligibility, useEligibilityFactory } from '../offers/EligibilityV2'
import { Preapproval } from '../offers/PreapprovalV2'
import { useAppSelector } from '../state/store'
import { BalanceStates, balanceStateOf } from './balanceState'
import { Canceled } from './Canceled'
import { CreditsSkeleton } from './CreditsSkeleton'
import { NoCredit } from './NoCredit'
import { PurchasesRedirection } from './PurchasesRedirection'

/** The credits tab: what the client has, owes and is offered. */
export function CreditsScreen() {
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  useReloadOnReturn()
  // Only the body is pushed below the safe area, while the wall stays unpadded: an inset of 47
  // gives the body a top padding of 71.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MorningWall />
      <View style={[styles.body, { paddingTop: insets.top + 24 }]}>
        <Credits />
      </View>
    </ScrollView>
  )
}

function Credits() {
  const { loadStatus, reload } = useCreditLoad()
  const lending = useAppSelector(({ lending }) => lending)
  // Calls a hook, so it has to stay above the returns, although only the last check uses the
  // result.
  const hasOffer = Boolean(useEligibilityFactory().build())
  if (loadStatus === 'pending') return <CreditsSkeleton />
  if (loadStatus === 'none') return <NoCredit />
  if (loadStatus === 'failed') return <LoadFailed onRetry={reload} />
  // Both conditions are needed: somebody whose balance state isn't the default one but who has an
  // offer goes on to the products, where `Eligibility` has its place.
  if (balanceStateOf(lending) !== BalanceStates.Default && !hasOffer) return <Canceled />
  return <Products />
}

function Products() {
  const navigation = useKuvoNavigation()
  return (
    <>
      <BigCupo />
      <FirstPurchase />
      <ZuveriCredits />
      <Preapproval />
      <Eligibility />
      <PurchasesRedirection
        redirectTo={() => {
          // Reported before the navigation leaves this tab.
          ampli.selectMyPurchases()
          navigation.navigate(PurchasesRoutesNavigator.FEATURE_MODULE_PURCHASES_MAIN)
        }}
      />
      <NavbarBottomPadding />
    </>
  )
}

/**
 * `content` and `body` grow so that a short page such as `Canceled` can stretch over the whole
 * screen; a longer one still scrolls.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flexGrow: 1 },
  body: { flexGrow: 1, gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
}))
