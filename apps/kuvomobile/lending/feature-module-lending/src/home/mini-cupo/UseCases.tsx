/*
 * Holds the cards for the states of the credit line, gathered in `UseCases` for a chooser to pick
 * from by name. Usable lines have cards of their own that lead on to shopping or to an
 * explanation; unusable ones come from two factories and differ in text key, look and events.
 * Texts are looked up under `mini-cupo` and the card's key, so a new card needs its entry in the
 * translations.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { ampli } from '@kuvo/data-access-analytics'
import { type LendingState, PRICING_SEGMENT } from '@kuvo/shared-state'
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { CupoModal } from '../../credit-line/CupoModal'
import { useEducationalNavigation } from '../../credit-line/educational'
import { DisabledCard, OfferCard } from '../mini-cards/layouts'
import { MiniCupoCard, MiniCupoCardVariant } from '../mini-cards/MiniCupoCard'
import { Description, Message } from '../mini-cards/parts'
import { PremiumGamified, PremiumUpfront } from './premium'

/**
 * One type for whichever card is chosen, since the caller renders them all with the same props. A
 * card takes what it needs, and those from the factories take nothing.
 */
type MiniCupoProps = Pick<LendingState['kuvoCupo'], 'remainingBalance' | 'usedKuvoCupo'> &
  Pick<LendingState['communications'], 'cupoCommunication'> &
  Pick<LendingState, 'premiumSegments' | 'pricingSegment'>

const useTexts = (card: string) => useTranslation('feature-module-lending', { keyPrefix: `mini-cupo.${card}` })

/** Opens what a credit line is, and says so. */
function useCupoInfo() {
  const { showModal, hideModal } = useContext(ModalContext)
  // The context is read during render, the modal opens on a press. Events go out in the order
  // given: `showInfo('selectCupoInfo', 'viewCupoDetailsModal')` opens the modal and then logs
  // those two.
  return (...events: ('selectCupoInfo' | 'viewCupoDetailsModal')[]) => {
    // Closing from the content and cancelling the modal both end in `hideModal`.
    showModal({ content: <CupoModal onCloseModal={hideModal} />, onCancel: hideModal })
    for (const event of events) ampli[event]()
  }
}

function Available({ remainingBalance }: MiniCupoProps) {
  const { t } = useTexts('available')
  const navigation = useKuvoNavigation()
  const showInfo = useCupoInfo()
  return (
    <MiniCupoCard
      title={t('title')}
      subtitle={t('subtitle')}
      handlePress={() => {
        ampli.selectBuyWithCupo()
        // The first name is the marketplace's navigator; `screen` picks the page inside it.
        navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
          screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU,
        })
      }}
      handleInfo={() => showInfo('selectCupoInfo', 'viewCupoDetailsModal')}
    >
      <Message>{formatCurrency(remainingBalance)}</Message>
      <Description>{t('label')}</Description>
    </MiniCupoCard>
  )
}

function AvailableV2({ remainingBalance, pricingSegment }: MiniCupoProps) {
  const { t } = useTexts('available-v2')
  const { goToCupoEducational } = useEducationalNavigation()
  // Only the `CUPO` pricing segment gets the label of its own; any other value, or none, gets the
  // general one.
  return (
    <OfferCard
      title={t('title')}
      subtitle={t('subtitle')}
      strongSubtitle={t('installments-label')}
      labelInfo={t(pricingSegment === PRICING_SEGMENT.CUPO ? 'cupo-0-interest-label' : '0-interest-label')}
      figure={formatCurrency(remainingBalance)}
      description={t('available-label')}
      onPress={goToCupoEducational}
    />
  )
}

/** A line that can't be used as it is. Its card explains and invites to nothing. */
const unusable = (card: string, variant: MiniCupoCardVariant, ...moreEvents: 'viewCupoDetailsModal'[]) =>
  function UnusableCupo() {
    const { t } = useTexts(card)
    const showInfo = useCupoInfo()
    // With no `handlePress` the card is a plain view and only the info button reacts.
    // `Deactivated` passes no further events, so its button logs 'selectCupoInfo' alone.
    return (
      <MiniCupoCard title={t('title')} variant={variant} handleInfo={() => showInfo('selectCupoInfo', ...moreEvents)}>
        <Message>{t('message')}</Message>
        <Description>{t('description')}</Description>
      </MiniCupoCard>
    )
  }

/**
 * Reads the same keys as the cards from `unusable`, but shows them muted and without an info
 * button. `description` can name another key: `AvailableLowBalanceV2` uses 'short-description'.
 */
const unusableV2 = (card: string, description = 'description') =>
  function UnusableCupoV2() {
    const { t } = useTexts(card)
    return <DisabledCard title={t('title')} message={t('message')} description={t(description)} />
  }

/**
 * The factories run once, when the module loads, so each entry stays the same component type and a
 * mounted card survives a re-render.
 */
export const UseCases = {
  Available,
  AvailableLowBalance: unusable('available-low-balance', MiniCupoCardVariant.primary_accent, 'viewCupoDetailsModal'),
  AvailableLowBalanceV2: unusableV2('available-low-balance', 'short-description'),
  Deactivated: unusable('deactivated', MiniCupoCardVariant.primary_accent),
  DeactivatedV2: unusableV2('deactivated'),
  Frozen: unusable('frozen', MiniCupoCardVariant.primary_accent, 'viewCupoDetailsModal'),
  FrozenV2: unusableV2('frozen'),
  NotAssigned: unusable('not-assigned', MiniCupoCardVariant.secondary, 'viewCupoDetailsModal'),
  PremiumGamified,
  PremiumUpfront,
  AvailableV2,
}
