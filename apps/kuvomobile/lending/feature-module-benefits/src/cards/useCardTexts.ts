import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { numberToPercentage } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { useLuckyTransactionFactory } from '../aggregation/factories'
import type { MappedChallenge } from '../aggregation/items'
import { isOver, phaseOf } from '../aggregation/phaseOf'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'

const partOf = (value?: string | null) => toKebabCase(value).toLowerCase()

/**
 * The words of a challenge's card. They may name any of its numbers without being handed them. `own` is where a card
 * with words of its own has them.
 */
export function useCardTexts(challenge: MappedChallenge, own?: string) {
  const { status, benefitStatus, type, goalsProgress, benefitGrantingStrategyType, terms, allyData } = challenge
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.cards' })
  const currentCupo = useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo)
  const [goal] = goalsProgress
  const phase = phaseOf(challenge)
  const strategy = partOf(benefitGrantingStrategyType)
  const luckyVariant = useLuckyTransactionFactory(challenge).getLuckyTransactionVariant()
  // Its caption still says what it was about: two cards that are over would say the same.
  const whileOpen = [
    `${strategy}.${luckyVariant}.cards.eligible`,
    `cards.open.${strategy}`,
    `cards.open.${partOf(type)}`,
  ]
  const text = useBenefitTexts(
    own ?? [strategy, partOf(type), partOf(status), benefitStatus, partOf(goal?.type)].join('.'),
    `cards.${phase}.${strategy}`,
    `cards.${phase}.${partOf(type)}`,
    `cards.${phase}`,
    ...(isOver(phase) ? whileOpen : []),
    `cards.goals.${partOf(goal?.type)}`,
    'cards',
  )

  const count = goal?.transactionsTarget ?? 0
  const inUnits = (amount = 0) => (goal?.type === 'GMV' ? formatCurrency(amount) : amount)
  const { maxBenefitAmount } = challenge
  const newCupo = formatCurrency(challenge.creditLineUpgrade ?? 0)
  const numbers = {
    count,
    current: inUnits(goal?.transactionsProgress ?? 0),
    target: inUnits(count),
    currentCupo: formatCurrency(currentCupo ?? 0),
    newCupo,
    creditLineUpgrade: newCupo,
    fixedDiscount: formatCurrency(challenge.fixedDiscount ?? 0),
    percentageDiscount: numberToPercentage(challenge.percentageDiscount ?? 0),
    cap: maxBenefitAmount ? t('cap', { amount: formatCurrency(maxBenefitAmount) }) : '',
    maxInstallments: challenge.maxInstallments,
    maxInstallment: terms.length > 0 ? Math.max(...terms) : undefined,
    winningTransactionInterval: challenge.winningTransactionInterval,
    allyName: allyData?.name,
    context: allyData?.name ? 'ally' : undefined,
  }
  return (key: string, values: Record<string, unknown> = {}) => text(key, { ...numbers, ...values })
}
