import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import type { BenefitStatistics } from '../data/documents'
import { useCardTexts } from './useCardTexts'

/** A card's challenge, with what the card says of it and where it leads. */
export interface BenefitCardValue extends MappedChallenge {
  translate: (key: string, values?: Record<string, unknown>) => string
  handleViewMore: () => void
  /** In the benefits profile a card has more room, and a footer that leads on. */
  withFooter: boolean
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
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_DETAILS, {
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
