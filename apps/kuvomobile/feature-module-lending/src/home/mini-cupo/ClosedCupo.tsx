import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useAppSelector } from '../../state/store'
import { MiniCupoCard, MiniCupoCardVariant } from '../mini-cards/MiniCupoCard'
import { Description, Message } from '../mini-cards/parts'
import { useMiniCupoCard } from './MiniCupo'
import { isClosed, obstacleOf } from './obstacleOf'

/** For a line that ended or was switched off, where no small card tells of it: nobody should find their credit gone without a word. */
export function ClosedCupo() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-cupo' })
  const navigation = useKuvoNavigation()
  const obstacle = useAppSelector(({ lending }) => (isClosed(lending) ? obstacleOf(lending) : undefined))
  if (useMiniCupoCard() || !obstacle) return null
  return (
    <MiniCupoCard
      variant={MiniCupoCardVariant.primary_accent}
      title={t('closed.title')}
      handlePress={() => navigation.navigate(FeatureModuleLendingRoutes.CREDITS)}
    >
      <Message>{t(`${obstacle}.message`)}</Message>
      <Description>{t(`${obstacle}.description`)}</Description>
    </MiniCupoCard>
  )
}
