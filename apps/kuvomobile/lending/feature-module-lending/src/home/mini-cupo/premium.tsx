/*
 * Makes the premium cards for the credit line from one factory; they differ only in their text
 * key. The title is the card's own, while message and description give way to those of the
 * obstacle when the line can't be used.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { EducationalModalStates } from '../../credit-line/educational'
import { MiniCupoCardPremium, MiniCupoPremiumVariant } from '../mini-cards/MiniCupoCardPremium'
import { Description, Message } from '../mini-cards/parts'
import { obstacleOf } from './obstacleOf'

/** A premium card stands for the line in every state, and says in which. */
const premium = (card: string) =>
  function PremiumCupo() {
    // The prefix stops at `mini-cupo` because card and obstacle texts lie side by side there.
    const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-cupo' })
    const navigation = useKuvoNavigation()
    // Undefined for a usable line. With 'frozen', `PremiumUpfront` keeps `premium-upfront.title`,
    // reads `frozen.message` and `frozen.description`, and can't be pressed.
    const obstacle = useAppSelector(({ lending }) => obstacleOf(lending))
    const open = () => {
      ampli.selectBuyWithCupo()
      navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
        state: EducationalModalStates.PREMIUM_CUPO,
      })
    }
    return (
      <MiniCupoCardPremium
        variant={MiniCupoPremiumVariant.primary_gradient}
        title={t(`${card}.title`)}
        handlePress={obstacle ? undefined : open}
      >
        <Message>{t(`${obstacle ?? card}.message`)}</Message>
        <Description>{t(`${obstacle ?? card}.description`)}</Description>
      </MiniCupoCardPremium>
    )
  }

export const PremiumUpfront = premium('premium-upfront')
export const PremiumGamified = premium('premium-gamified')
