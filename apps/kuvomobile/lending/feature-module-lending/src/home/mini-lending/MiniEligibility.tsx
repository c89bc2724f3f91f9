/*
 * Chooses and draws the card for a larger credit that somebody is preapproved for.
 * `useMiniEligibility` tries premium, custom and cross-sell in that order and returns a component
 * or nothing, which `MiniEligibility` renders. The cards read the offer themselves through
 * `useOffer`, so `isAlone` is the only prop handed down. When it is set, a card gives way to
 * `LargerCreditCard` but keeps the press action of its small form.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { ampli } from '@kuvo/data-access-analytics'
import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useAppSelector, useZuveriPreapproval } from '@kuvo/shared-feature-lending'
import { CustomZuveriTreatment } from '@kuvo/shared-state'
import { type DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'
import { EducationalModalStates, useEducationalNavigation } from '../../credit-line/educational'
import { OfferCard } from '../mini-cards/layouts'
import { MiniCupoCard, MiniCupoCardVariant } from '../mini-cards/MiniCupoCard'
import { MiniCupoCardPremium, MiniCupoPremiumVariant } from '../mini-cards/MiniCupoCardPremium'
import { Description, Message } from '../mini-cards/parts'
import { LargerCreditCard } from './LargerCreditCard'

/** The kinds of copy that an offer's `preferencialCopy` names. */
const ELIGIBILITY_USE_CASES = { DEFAULT: 'default', CROSS_SELL: 'cross-sell' } as const

// Its own list: other premium cards know other treatments.
const PremiumVariants = {
  PREMIUM_NC1: 'PREMIUM_NC1',
  PREMIUM_NC2: 'PREMIUM_NC2',
  PREMIUM_NC3: 'PREMIUM_NC3',
  PREMIUM_EC_12_MONTH: 'PREMIUM_EC_12_MONTH',
  PREMIUM_NC_CONTROL: 'PREMIUM_NC_CONTROL',
  PRIME_CUPO_ROLLOUT: 'PRIME_CUPO_ROLLOUT',
  PRIME_INTRO_ROLLOUT: 'PRIME_INTRO_ROLLOUT',
} as const
/**
 * Six of the seven names remain: somebody with `PREMIUM_NC_CONTROL` doesn't count as premium. The
 * filter compares keys with a value, which works because each key equals its value; keep that so
 * when adding one.
 */
const premiumTreatments = Object.keys(PremiumVariants).filter((name) => name !== PremiumVariants.PREMIUM_NC_CONTROL)

export interface FamilyProps {
  /** It fills the page that two cards would share. */
  isAlone?: boolean
}

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'mini-eligibility' })

function useOffer() {
  const { zuveriPreapproval, customZuveriTreatment } = useZuveriPreapproval()
  // An undefined amount becomes 0, so the cards can format it without a check.
  const { amount = 0, expirationDate } = zuveriPreapproval
  // Binds the expiry, so that a card names only the format it wants.
  const dateIn = (format: keyof typeof DateFormats) => getFormattedDate(expirationDate, format)
  return { amount, expirationDate, dateIn, customZuveriTreatment }
}

/** The plain offer; `CROSS_SELL` words it for somebody who already buys with their credit line. */
const plainOffer = (texts: string) =>
  function ZuveriOffer({ isAlone }: FamilyProps) {
    const { t } = useTexts()
    const { amount, expirationDate, dateIn } = useOffer()
    const navigation = useKuvoNavigation()
    // Shared by both sizes of the card, so the event and the destination can't differ between
    // them.
    function open() {
      ampli.selectBuyWithZuveri({ screenName: FeatureJourneyAuthenticatedCfRoutes.HOME })
      navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
        state: EducationalModalStates.ZUVERI,
        ampliParams: { shouldNotFireEvent: true },
      })
    }
    // This return must stay below the hooks, whose order may not depend on `isAlone`.
    if (isAlone) return <LargerCreditCard amount={amount} expirationDate={expirationDate} onPress={open} />
    return (
      <MiniCupoCard
        variant={MiniCupoCardVariant.secondary_accent}
        title={t(`${texts}.title`)}
        subtitle={t(`${texts}.subtitle`, { expirationDate: dateIn('LARGE_DATE_WITH_YEAR') })}
        handlePress={open}
      >
        <Message>{formatCurrency(amount)}</Message>
        <Description>{t(`${texts}.label`)}</Description>
      </MiniCupoCard>
    )
  }

/**
 * Takes its texts from the same `zuveri-preapproval` keys as the plain offer. What differs is the
 * gradient card and the educational state, `PREMIUM_ZUVERI`.
 */
function ZuveriPreapprovalPremium({ isAlone }: FamilyProps) {
  const { t } = useTexts()
  const { amount, expirationDate, dateIn } = useOffer()
  const navigation = useKuvoNavigation()
  function open() {
    ampli.selectBuyWithZuveri({ screenName: FeatureJourneyAuthenticatedCfRoutes.HOME })
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
      state: EducationalModalStates.PREMIUM_ZUVERI,
      ampliParams: { shouldNotFireEvent: true },
    })
  }
  if (isAlone) return <LargerCreditCard amount={amount} expirationDate={expirationDate} onPress={open} />
  // With an amount of 0 the description stands alone. The comparison yields a boolean; a bare
  // `amount &&` would leave a 0 outside any text component, which React Native can't render.
  return (
    <MiniCupoCardPremium
      variant={MiniCupoPremiumVariant.secondary_gradient}
      title={t('zuveri-preapproval.title')}
      subtitle={t('zuveri-preapproval.subtitle', { expirationDate: dateIn('LARGE_DATE_WITH_YEAR') })}
      handlePress={open}
    >
      {amount > 0 && <Message>{formatCurrency(amount)}</Message>}
      <Description>{t('zuveri-preapproval.label')}</Description>
    </MiniCupoCardPremium>
  )
}

function ZuveriCustomCrossSell({ isAlone }: FamilyProps) {
  const { t } = useTexts()
  const { amount, expirationDate, dateIn, customZuveriTreatment } = useOffer()
  const { goToLongTenureZuveriEducational } = useEducationalNavigation()
  // Only `TREATMENT_48` leads to 'tenure-48'; any other treatment shows 'tenure-24'. The key
  // supplies the strong line of the small card, and the description when the card is alone.
  const tenure = customZuveriTreatment === CustomZuveriTreatment.TREATMENT_48 ? 'tenure-48' : 'tenure-24'
  if (isAlone) {
    return (
      <LargerCreditCard
        amount={amount}
        expirationDate={expirationDate}
        description={t(`custom-grande.${tenure}`)}
        onPress={goToLongTenureZuveriEducational}
      />
    )
  }
  return (
    <OfferCard
      title={t('zuveri-preapproval.title')}
      subtitle={t('custom-grande.subtitle')}
      strongSubtitle={t(`custom-grande.${tenure}`)}
      labelInfo={t('custom-grande.expiration', { expirationDate: dateIn('LARGE_DATE_WITH_YEAR') })}
      figure={formatCurrency(amount)}
      description={t('zuveri-preapproval.label')}
      onPress={goToLongTenureZuveriEducational}
    />
  )
}

function FlexCrossSell({ isAlone }: FamilyProps) {
  const { t } = useTexts()
  const { amount, expirationDate, dateIn } = useOffer()
  // Passed on as the press action in both sizes; unlike the plain offer, this card sends no event
  // of its own.
  const { goToFlexEducational } = useEducationalNavigation()
  // No description is given, so the larger card shows its general one.
  if (isAlone) return <LargerCreditCard amount={amount} expirationDate={expirationDate} onPress={goToFlexEducational} />
  return (
    <OfferCard
      title={t('flex-cross-sell.title')}
      subtitle={t('flex-cross-sell.subtitle')}
      strongSubtitle={t('flex-cross-sell.installments-label')}
      labelInfo={t('flex-cross-sell.date-label', { expirationDate: dateIn('DAY_AND_MONTH') })}
      figure={formatCurrency(amount)}
      description={t('flex-cross-sell.approved-label')}
      onPress={goToFlexEducational}
    />
  )
}

/**
 * Made at module level so that the two cards from `plainOffer` keep their identity between
 * renders. The keys are typed as plain strings, so this type doesn't catch a misspelt name: it
 * would read as undefined, and no card would show.
 */
const UseCases: Record<string, ComponentType<FamilyProps>> = {
  ZuveriPreapproval: plainOffer('zuveri-preapproval'),
  ZuveriPreapprovalCrossSell: plainOffer('zuveri-preapproval-cross-sell'),
  ZuveriCustomCrossSell,
  ZuveriPreapprovalPremium,
  FlexCrossSell,
}

/** Whether the larger credit that somebody is offered is a premium one. */
export function useIsLargerCreditPremium() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { userHasZuveriPreapproval } = useZuveriPreapproval()
  const treatment = useAppSelector(({ lending }) => lending.premiumSegments.treatment)
  const isReleased = getToggle(LENDING_FEATURE_TOGGLES.IS_PREMIUM_ENABLED, false, { platform: Platform.OS })
  // All three have to hold: an offer, the released flag and a listed treatment. `includes` needs a
  // string, hence the fallback for a missing treatment.
  return userHasZuveriPreapproval && isReleased && premiumTreatments.includes(treatment ?? '')
}

/** The card for the offer of a larger credit. */
export function useMiniEligibility() {
  const { userHasZuveriPreapproval, zuveriPreapproval, customZuveriTreatment } = useZuveriPreapproval()
  const isPremium = useIsLargerCreditPremium()
  const isMulti = useAppSelector(({ lending }) => lending.isMultiProductCandidate)
  // Holds the treatment itself when the flag is on, and is used below only for being truthy.
  const isCustom = getToggle(LENDING_FEATURE_TOGGLES.ENABLE_CUSTOM_ZUVERI_TEST, false) && customZuveriTreatment

  // The first match wins, so the order of these lines is the priority: a premium offer with a
  // custom treatment still gets the premium card. It also has to follow the hooks above, which run
  // with or without an offer.
  if (!userHasZuveriPreapproval) return undefined
  if (isPremium) return UseCases.ZuveriPreapprovalPremium
  if (isCustom) return UseCases.ZuveriCustomCrossSell
  // Any copy but 'cross-sell', a missing one included, gets the plain card. The multi-product flag
  // therefore counts only for cross-sell: set, it gives `FlexCrossSell`, otherwise the plain
  // layout with cross-sell texts.
  if (zuveriPreapproval.preferencialCopy !== ELIGIBILITY_USE_CASES.CROSS_SELL) return UseCases.ZuveriPreapproval
  return isMulti ? UseCases.FlexCrossSell : UseCases.ZuveriPreapprovalCrossSell
}

export function MiniEligibility({ isAlone }: FamilyProps) {
  // A component type or undefined; in the second case nothing is drawn, and whoever lays out the
  // row can ask the same hook beforehand.
  const Card = useMiniEligibility()
  return Card ? <Card isAlone={isAlone} /> : null
}
