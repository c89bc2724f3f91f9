import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import type { BenefitStatistics } from '../data/documents'
import { BenefitDefinitionType, BenefitGrantingStrategyType } from '../vocabulary/benefitEnums'
import { useCardTexts } from './useCardTexts'

/** A card's challenge, with what the card says of it and where it leads. */
export interface BenefitCardValue extends MappedChallenge {
  translate: (key: string, values?: Record<string, unknown>) => string
  handleViewMore: () => void
  /** In the benefits profile a card has more room, and a footer that leads on. */
  withFooter: boolean
}

/** A lucky purchase may promise a discount, or more credit beside it. */
export const BenefitDetailsDynamicTypes = { DEFAULT: 'default', MULTIPLY: 'multiply', ZV_ONLY: 'zv-only' } as const

const { FEATURE_MODULE_LENDING_BENEFITS_DETAILS, FEATURE_MODULE_LENDING_BENEFITS_DETAILS_MULTIPLY } =
  BenefitsRoutesNavigator

const pages = {
  [BenefitDetailsDynamicTypes.DEFAULT]: FEATURE_MODULE_LENDING_BENEFITS_DETAILS,
  [BenefitDetailsDynamicTypes.MULTIPLY]: FEATURE_MODULE_LENDING_BENEFITS_DETAILS_MULTIPLY,
  [BenefitDetailsDynamicTypes.ZV_ONLY]: FEATURE_MODULE_LENDING_BENEFITS_DETAILS,
}

function detailsTypeOf({ benefitGrantingStrategyType, creditLineUpgrade, type }: MappedChallenge) {
  const isLucky = benefitGrantingStrategyType === BenefitGrantingStrategyType.LuckyTransaction
  if (!isLucky || type.toUpperCase() !== BenefitDefinitionType.DYNAMIC_DISCOUNT) {
    return BenefitDetailsDynamicTypes.DEFAULT
  }
  return creditLineUpgrade ? BenefitDetailsDynamicTypes.MULTIPLY : BenefitDetailsDynamicTypes.ZV_ONLY
}

const BenefitContext = createContext<BenefitCardValue | undefined>(undefined)

interface BenefitProviderProps {
  challenge: MappedChallenge
  statistics?: BenefitStatistics
  withFooter?: boolean
  children: ReactNode
}

export function BenefitProvider({ challenge, statistics, withFooter = false, children }: BenefitProviderProps) {
  const navigation = useKuvoNavigation()
  const translate = useCardTexts(challenge)
  const handleViewMore = () =>
    navigation.navigate(pages[detailsTypeOf(challenge)], {
      challenge,
      type: challenge.type,
      statistics,
    })
  return <BenefitContext value={{ ...challenge, translate, handleViewMore, withFooter }}>{children}</BenefitContext>
}

/** Nothing outside of a card. */
export const useBenefitContext = () => use(BenefitContext)

/** On the home all cards are equally high, and their words have to fit. */
export const useIsTight = () => useBenefitContext()?.withFooter === false

/** For the pieces that only a card draws. */
export function useCard() {
  const card = useBenefitContext()
  if (!card) throw new Error('This belongs into a BenefitProvider')
  return card
}
