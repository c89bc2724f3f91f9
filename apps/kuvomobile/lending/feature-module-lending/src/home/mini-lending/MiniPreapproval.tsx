import { formatCurrency } from '@kuvo/currency-util-format'
import { useActiveZuveriLoans, useAppSelector } from '@kuvo/shared-feature-lending'
import { CupoState, isOfferOver } from '@kuvo/shared-state'
import { SceneHouse, ScenePlant } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { FeatureJourneyAuthenticatedCfRoutes, FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { EducationalModalStates } from '../../credit-line/educational'
import { lastEvening } from '../../offers/choosePreapproval'
import { useApplyAgain } from '../../offers/useApplyAgain'
import { MiniCupoCard, MiniCupoCardVariant } from '../mini-cards/MiniCupoCard'
import { Description, Message } from '../mini-cards/parts'
import { AloneCard } from './AloneCard'
import type { FamilyProps } from './MiniEligibility'

const useTexts = (card: string) => useTranslation('feature-module-lending', { keyPrefix: `mini-preapproval.${card}` })
const usePreapproval = () => useAppSelector(({ lending }) => lending.preapproval)

function Available() {
  const { t } = useTexts('available')
  const { amount, expirationDate, isCreditLine } = usePreapproval()
  const navigation = useKuvoNavigation()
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

function Expired({ isAlone }: FamilyProps) {
  const { t } = useTexts('expired')
  const { isCreditLine } = usePreapproval()
  const applyAgain = useApplyAgain()
  const kind = isCreditLine ? 'credit-line.' : ''
  if (isAlone) {
    const foot = (
      <>
        <Text.Interactive color="interactive" intensity="strong">
          {t('label')}
        </Text.Interactive>
        <Icon name="chevron-right" size={16} color="interactive" />
      </>
    )
    return (
      <AloneCard picture={SceneHouse} foot={foot} onPress={applyAgain}>
        <Text.Title variant="subsection">{t(`${kind}title`)}</Text.Title>
        <Text.Body variant="large">{t(`${kind}subtitle`)}</Text.Body>
      </AloneCard>
    )
  }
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

function FirstPurchase({ isAlone }: FamilyProps) {
  const { t } = useTexts('first-purchase')
  if (isAlone) {
    return (
      <AloneCard picture={ScenePlant} foot={<Text.Body>{t('description')}</Text.Body>}>
        <Text.Title variant="subsection">{t('title')}</Text.Title>
        <Text.Body variant="large">{t('message')}</Text.Body>
      </AloneCard>
    )
  }
  return (
    <MiniCupoCard variant={MiniCupoCardVariant.secondary_accent} title={t('title')}>
      <Message>{t('message')}</Message>
      <Description>{t('description')}</Description>
    </MiniCupoCard>
  )
}

export const PreapprovalCards: Record<'Available' | 'Expired' | 'FirstPurchase', ComponentType<FamilyProps>> = {
  Available,
  Expired,
  FirstPurchase,
}

export function useMiniPreapprovalFactory() {
  const { expirationDate, used } = usePreapproval()
  const cupoState = useAppSelector(({ lending }) => lending.kuvoCupo.state.value)
  const { userHasActiveZuveriLoans } = useActiveZuveriLoans()
  return {
    build: () => {
      if (isOfferOver(expirationDate)) return PreapprovalCards.Expired
      if (cupoState === CupoState.NOT_ASSIGNED && userHasActiveZuveriLoans) return PreapprovalCards.FirstPurchase
      return used === false ? PreapprovalCards.Available : undefined
    },
  }
}

export function MiniPreapproval({ isAlone }: FamilyProps) {
  const Card = useMiniPreapprovalFactory().build()
  return Card ? <Card isAlone={isAlone} /> : null
}
