/*
 * Makes two premium cards from one factory; they show the balance of the credit line or the reason
 * why it can't be used. The balance comes in as a prop, while state, reason and affordability are
 * read from the store. `obstacleOf` turns these into a translation key, and whether there is one
 * switches the texts, the subtitle and the press handler together.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { ampli } from '@kuvo/data-access-analytics'
import { CupoState, CupoStateReason, type KuvoCupo } from '@kuvo/shared-state'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { EducationalModalStates } from '../../credit-line/educational'
import { useAppSelector } from '../../state/store'
import { MiniCupoCardPremium, MiniCupoPremiumVariant } from '../mini-cards/MiniCupoCardPremium'
import { Description, Message } from '../mini-cards/parts'

/**
 * A state without an entry here is told as `closed`.
 */
const cardOfState: Partial<Record<string, string>> = {
  [CupoState.FROZEN]: 'frozen',
  [CupoState.NOT_ASSIGNED]: 'not-assigned',
}

/** Under which key the texts stand that say why the line can't be used; none for a usable one. */
function obstacleOf({ state: { value, reason }, isPurchaseAffordable }: KuvoCupo) {
  // Asked first, so a reason that still stands on an available line is ignored. Such a line has an
  // obstacle only if a purchase isn't affordable.
  if (value === CupoState.AVAILABLE) return isPurchaseAffordable ? undefined : 'available-low-balance'
  // The client's own request outranks the state: a line frozen for this reason reads
  // `deactivated`, not `frozen`.
  if (reason === CupoStateReason.PER_USER_REQUEST) return 'deactivated'
  return cardOfState[value ?? ''] ?? 'closed'
}

/** A premium card stands for the line in every state, and says in which. */
const premium = (card: string) =>
  function PremiumCupo({ remainingBalance }: { remainingBalance?: number }) {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-cupo' })
    const navigation = useKuvoNavigation()
    const obstacle = useAppSelector(({ lending }) => obstacleOf(lending.kuvoCupo))
    const open = () => {
      ampli.selectBuyWithCupo()
      navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
        state: EducationalModalStates.PREMIUM_CUPO,
      })
    }
    // With an obstacle the card loses its subtitle and its press handler, so the educational page
    // opens only for a usable line.
    return (
      <MiniCupoCardPremium
        variant={MiniCupoPremiumVariant.primary_gradient}
        title={t(`${card}.title`)}
        subtitle={obstacle ? undefined : t(`${card}.subtitle`)}
        handlePress={obstacle ? undefined : open}
      >
        <Message>{obstacle ? t(`${obstacle}.message`) : formatCurrency(remainingBalance)}</Message>
        <Description>{obstacle ? t(`${obstacle}.description`) : t(`${card}.label`)}</Description>
      </MiniCupoCardPremium>
    )
  }

/**
 * Both cards are made once, at module level. Calling `premium` during a render would give a new
 * component type each time, and React would mount the card anew.
 */
export const PremiumUpfront = premium('premium-upfront')
export const PremiumGamified = premium('premium-gamified')
