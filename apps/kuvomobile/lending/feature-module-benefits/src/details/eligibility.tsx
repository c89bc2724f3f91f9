import type { ComponentType } from 'react'
import { BenefitGrantingStrategyType, ChallengeType } from '../vocabulary/benefitEnums'
import { DescriptionBlock } from './DescriptionBlock'
import type { DescriptionInput } from './descriptionOf'
import { termsOf } from './termsOf'

// How a challenge works, while it is open. Only a discount can be a store's.

export const EligibilityIncrease = ({ isAllyFundedDiscount: _, ...input }: DescriptionInput) => (
  <DescriptionBlock
    {...input}
    family="increase"
    rows={[
      ['currency-exchange', 'details-description-1'],
      ['shopping-cart', 'details-description-2'],
      ['event-upcoming', 'details-description-3'],
    ]}
    terms={termsOf(input)}
  />
)

const EligibilityDiscount = (input: DescriptionInput) => (
  <DescriptionBlock
    {...input}
    family="discount"
    hasMaximum
    rows={[
      ['shopping-cart', 'details-description-1'],
      ['event-upcoming', 'details-description-2'],
      ['currency-exchange', 'details-description-3'],
    ]}
  />
)

export const EligibilityPolicy = ({ isAllyFundedDiscount: _, ...input }: DescriptionInput) => (
  <DescriptionBlock
    {...input}
    family="policy"
    rows={[
      ['shopping-cart', 'details-description-1'],
      ['event-upcoming', 'details-description-2'],
    ]}
  />
)

const EligibilitySpinningWheel = ({ isAllyFundedDiscount: _, ...input }: DescriptionInput) => (
  <DescriptionBlock
    {...input}
    family="wheel"
    rows={[
      ['storefront', 'details-description-1'],
      ['currency-exchange', 'details-description-2'],
      ['event-upcoming', 'details-description-3'],
    ]}
  />
)

const ChoiceDescription = ({ isAllyFundedDiscount: _, ...input }: DescriptionInput) => (
  <DescriptionBlock
    {...input}
    family="choice"
    rows={[
      ['alert', 'details-description-selection-1'],
      ['storefront', 'details-description-selection-2'],
      ['event-upcoming', 'details-description-selection-3'],
    ]}
  />
)

type Descriptions = Record<string, ComponentType<DescriptionInput>>

const { CREDIT_LINE_INCREASE, CREDIT_POLICY, FIXED_DISCOUNT, PERCENTAGE_DISCOUNT, KEEP_CREDIT_LINE } = ChallengeType

const usual: Descriptions = {
  [CREDIT_LINE_INCREASE]: EligibilityIncrease,
  [CREDIT_POLICY]: EligibilityPolicy,
  [FIXED_DISCOUNT]: EligibilityDiscount,
  [PERCENTAGE_DISCOUNT]: EligibilityDiscount,
  [KEEP_CREDIT_LINE]: EligibilityPolicy,
}

const table: Record<string, Descriptions> = {
  [BenefitGrantingStrategyType.Direct]: usual,
  [BenefitGrantingStrategyType.SpinningWheel]: {
    ...usual,
    [FIXED_DISCOUNT]: EligibilitySpinningWheel,
    [PERCENTAGE_DISCOUNT]: EligibilitySpinningWheel,
  },
  [BenefitGrantingStrategyType.Choice]: Object.fromEntries(
    Object.values(ChallengeType).map((type) => [type, ChoiceDescription]),
  ),
  [BenefitGrantingStrategyType.LuckyTransaction]: usual,
}

/** None for what has no description of its own. */
export const getBenefitDescriptionComponent = (strategy = '', type = '') => table[strategy]?.[type] ?? null
