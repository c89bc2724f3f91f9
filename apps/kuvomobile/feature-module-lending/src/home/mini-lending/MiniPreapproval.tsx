/*
 * Draws the small home card about a person's pre-approved offer, in one of three forms or not at
 * all. The factory hook reads the store, and its build function answers with a component, not with
 * drawn output, so a caller can learn whether there is a card before placing one. The chosen card
 * takes no props: it reads its own texts, and the offer where it needs it, from the same store.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { CupoState } from '@kuvo/shared-state'
import { FeatureJourneyAuthenticatedCfRoutes, FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { EducationalModalStates } from '../../credit-line/educational'
import { useActiveZuveriLoans } from '../../loans/useActiveZuveriLoans'
import { isExpired, lastEvening } from '../../offers/choosePreapproval'
import { useApplyAgain } from '../../offers/useApplyAgain'
import { useAppSelector } from '../../state/store'
import { MiniCupoCard, MiniCupoCardVariant } from '../mini-cards/MiniCupoCard'
import { Description, Message } from '../mini-cards/parts'

const useTexts = (card: string) => useTranslation('feature-module-lending', { keyPrefix: `mini-preapproval.${card}` })
const usePreapproval = () => useAppSelector(({ lending }) => lending.preapproval)

function Available() {
  const { t } = useTexts('available')
  const { amount, expirationDate, isCreditLine } = usePreapproval()
  const navigation = useKuvoNavigation()
  // The prefix picks a second set of texts under the same card: a credit line reads the key
  // 'credit-line.title', other offers read 'title'.
  const kind = isCreditLine ? 'credit-line.' : ''
  return (
    <MiniCupoCard
      variant={MiniCupoCardVariant.secondary_accent}
      title={t(`${kind}title`)}
      subtitle={
        expirationDate && t(`${kind}subtitle`, { expirationDate: lastEvening(expirationDate, 'LARGE_DATE_WITH_YEAR') })
      }
      handlePress={() =>
        navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
          screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
        })
      }
      handleInfo={() =>
        navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
          state: EducationalModalStates.PRE_APPROVAL,
        })
      }
    >
      <Message>{formatCurrency(amount)}</Message>
      {!isCreditLine && <Description>{t('label')}</Description>}
    </MiniCupoCard>
  )
}

function Expired() {
  const { t } = useTexts('expired')
  const { isCreditLine } = usePreapproval()
  const applyAgain = useApplyAgain()
  const kind = isCreditLine ? 'credit-line.' : ''
  return (
    <MiniCupoCard
      variant={MiniCupoCardVariant.secondary_accent}
      title={t(`${kind}title`)}
      subtitle={t(`${kind}subtitle`)}
      handlePress={applyAgain}
    >
      <Message>{t('label')}</Message>
    </MiniCupoCard>
  )
}

function FirstPurchase() {
  const { t } = useTexts('first-purchase')
  return (
    <MiniCupoCard variant={MiniCupoCardVariant.secondary_accent} title={t('title')}>
      <Message>{t('message')}</Message>
      <Description>{t('description')}</Description>
    </MiniCupoCard>
  )
}

/**
 * The components are fixed at module level, so build returns the same reference on each render and
 * React keeps the card mounted instead of building it anew.
 */
const UseCases = { Available, Expired, FirstPurchase }

export function useMiniPreapprovalFactory() {
  const { expirationDate, used } = usePreapproval()
  const cupoState = useAppSelector(({ lending }) => lending.kuvoCupo.state.value)
  const { userHasActiveZuveriLoans } = useActiveZuveriLoans()
  return {
    build: () => {
      // Expiry is asked first, so an offer whose date has passed shows as expired even if it was
      // used. Without a date the comparison is with NaN, which is false, and the later rules
      // decide.
      if (isExpired(expirationDate)) return UseCases.Expired
      if (cupoState === CupoState.NOT_ASSIGNED && userHasActiveZuveriLoans) return UseCases.FirstPurchase
      // Only an explicit false counts as unused: while used is undefined there is no card.
      return used === false ? UseCases.Available : undefined
    },
  }
}

export function MiniPreapproval() {
  const Card = useMiniPreapprovalFactory().build()
  return Card ? <Card /> : null
}
