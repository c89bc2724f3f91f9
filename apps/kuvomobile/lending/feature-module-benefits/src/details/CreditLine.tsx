import type { ComponentType } from 'react'
import { type ComponentState, useDirectTransactionFactory } from '../aggregation/factories'
import { BenefitDefinitionType } from '../vocabulary/benefitEnums'
import { Accomplished } from './Accomplished'
import { ChallengePage } from './ChallengePage'
import { descriptionOf } from './descriptionOf'
import { EligibilityIncrease, EligibilityPolicy } from './eligibility'
import type { FilledVariantProps, VariantProps } from './variants'

interface ViewProps extends FilledVariantProps {
  benefitCopy?: string
}

const EligibleCreditLineIncrease = (props: ViewProps) => (
  <ChallengePage {...props}>
    <EligibilityIncrease {...descriptionOf(props.challenge)} />
  </ChallengePage>
)

const EligibleKeepCreditLine = (props: ViewProps) => (
  <ChallengePage {...props}>
    <EligibilityPolicy {...descriptionOf(props.challenge)} />
  </ChallengePage>
)

const viewsWith = (Eligible: ComponentType<ViewProps>): Record<ComponentState, ComponentType<ViewProps>> => ({
  eligible: Eligible,
  granting_user_luck_required: Eligible,
  accomplished: Accomplished,
  redeemed: Accomplished,
})

const increase = viewsWith(EligibleCreditLineIncrease)
const keep = viewsWith(EligibleKeepCreditLine)

/** A credit line that grows, or stays as it is. */
export function CreditLine({ challenge, handleClose }: VariantProps) {
  const { getComponentState, getBenefitCopy } = useDirectTransactionFactory(challenge)
  if (!challenge) return null
  const isIncrease = challenge.type.toUpperCase() === BenefitDefinitionType.CREDIT_LINE_INCREASE
  const View = (isIncrease ? increase : keep)[getComponentState()]
  return <View challenge={challenge} benefitCopy={getBenefitCopy()} handleClose={handleClose} />
}
