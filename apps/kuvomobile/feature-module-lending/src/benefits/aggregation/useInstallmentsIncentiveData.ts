/*
 * Turns offers to pay in instalments into the texts and numbers of the home's cards. There are two
 * sources: the zero-percent promotion, whose end follows the credit's expiry date, and a benefit
 * of the person's own, which has its own date. Each has a hook that gives a card or null, and
 * useCupoIncentiveData joins the two into one card when both exist. Wording, terms and the tap are
 * shared, so the cards lead to the same place in the marketplace.
 */
import { usePromoEligibility } from '@kuvo/shared-feature-benefits'
import { UserRole } from '@kuvo/shared-state'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { lastEvening } from '../../offers/choosePreapproval'
import { useAppSelector } from '../../state/store'
import { isMarketplaceIncentive } from '../vocabulary/benefitPredicates'
import type { StandaloneBenefit } from './items'

/** An offer to pay in instalments, as a card of the home shows it. */
export interface InstallmentsIncentiveData {
  type: 'installments'
  installments: number
  description: string
  terms: string
  channel: string
  /**
   * Ready to show; an empty text when there is no date to name.
   */
  until: string
  isBenefitFromMarketplace: boolean
  onPress: () => void
}

/** The two offers of somebody with a credit line, side by side. */
export interface CupoIncentiveData {
  type: 'cupo'
  title: string
  terms: string
  /**
   * The person's own benefit first, then the promotion; the card tells them apart by this order
   * and by isZeroInterest.
   */
  options: { installments: number; location: string; until?: string; isZeroInterest?: boolean }[]
  onPress: () => void
}

function useOfferTexts() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.marketplace-incentive-carousel' })
  return {
    t,
    // Spread into a card, so that the flag, the description and the channel can't disagree.
    placeOf: (isBenefitFromMarketplace: boolean) => ({
      isBenefitFromMarketplace,
      description: t(`installments.description-${isBenefitFromMarketplace ? 'marketplace' : 'all-allies'}`),
      channel: t(`footer.${isBenefitFromMarketplace ? 'marketplace' : 'allies'}`),
    }),
    /** Empty without a valid date. */
    untilOf: (day: string) => day && t('footer.until', { date: day }),
  }
}

/**
 * What the cards have in common, whether or not there is an offer; the hooks that use it decide
 * about null.
 */
export function useInstallmentsIncentiveSharedData() {
  const { t, placeOf, untilOf } = useOfferTexts()
  const navigation = useKuvoNavigation()
  const { isZeroPercentPromoActive, userType, zeroPercentDetails } = usePromoEligibility()
  const expirationDate = useAppSelector(({ lending }) => lending.preapproval.expirationDate)
  // The marketplace wording is for people who aren't clients yet, and just while the promotion is
  // active. In other cases the card speaks of the allied shops.
  const isProspect = userType === UserRole.PREAPPROVED_USER || userType === UserRole.LEAD
  // The end has three outcomes. A valid expiry date gives the text with the last evening; without
  // one, an eligible person reads that the offer doesn't expire; otherwise the text is empty. "||"
  // is needed here because a date that can't be shown yields an empty string, not null.
  return {
    ...placeOf(isProspect && isZeroPercentPromoActive),
    terms: t('terms'),
    until:
      untilOf(lastEvening(expirationDate, 'COMPACT_LARGE_DATE')) ||
      (zeroPercentDetails?.isEligible ? t('footer.no-expiration') : ''),
    onPress: () =>
      navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
        screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
      }),
  }
}

/**
 * No instalments, be it undefined or 0, means no card. The hooks run before that is decided, so
 * their order stays the same.
 */
export function useInstallmentsIncentiveData(): InstallmentsIncentiveData | null {
  const { zeroPercentDetails } = usePromoEligibility()
  const shared = useInstallmentsIncentiveSharedData()
  const installments = zeroPercentDetails?.installments
  return installments ? { type: 'installments', installments, ...shared } : null
}

/**
 * Shows a benefit as if it were the promotion: terms and tap are borrowed from the shared data,
 * while number, place and date are the benefit's own. Its date is formatted as it stands, without
 * lastEvening, because that step belongs to the credit's expiry.
 */
export function useStandaloneBenefitAsInstallmentsData(item?: StandaloneBenefit): InstallmentsIncentiveData | null {
  const { placeOf, untilOf } = useOfferTexts()
  const { terms, onPress } = useInstallmentsIncentiveSharedData()
  const installments = item?.benefit.maxInstallments
  if (!installments) return null
  return {
    type: 'installments',
    installments,
    ...placeOf(isMarketplaceIncentive(item)),
    terms,
    until: untilOf(getFormattedDate(item.expiresAt, DateFormats.COMPACT_LARGE_DATE)),
    onPress,
  }
}

/**
 * With a benefit of 3 instalments that expires on 10 January and a promotion of 6 on a credit that
 * expires on 22 January at midnight UTC, the options are 3 until 10/01/2027 and 6 until
 * 21/01/2027.
 */
export function useCupoIncentiveData(item?: StandaloneBenefit): CupoIncentiveData | null {
  const { t } = useOfferTexts()
  const own = useStandaloneBenefitAsInstallmentsData(item)
  const promotion = useInstallmentsIncentiveData()
  // Read again because the promotion's own "until" is already a whole phrase in the long format,
  // and this card needs the bare short date.
  const expirationDate = useAppSelector(({ lending }) => lending.preapproval.expirationDate)
  if (!own || !promotion) return null
  // An empty date becomes undefined, which the options use for "no end to show". Zero interest is
  // marked on the person's own benefit alone.
  return {
    type: 'cupo',
    title: t('cupo.title'),
    terms: t('terms'),
    options: [
      {
        installments: own.installments,
        location: own.channel,
        until: getFormattedDate(item?.expiresAt, DateFormats.SHORT_DATE) || undefined,
        isZeroInterest: true,
      },
      {
        installments: promotion.installments,
        location: promotion.channel,
        until: lastEvening(expirationDate, 'SHORT_DATE') || undefined,
      },
    ],
    onPress: promotion.onPress,
  }
}
