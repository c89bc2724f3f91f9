import { AccomplishedChoice } from '../choice/AccomplishedChoice'
import { GrantingUserActionRequired } from '../choice/GrantingUserActionRequired'
import { DynamicDiscount } from '../dynamic-discount/DynamicDiscount'
import { Accomplished } from './Accomplished'
import { CreditLine } from './CreditLine'
import { Eligible } from './Eligible'

/** A whole page for each family of challenges. */
export const BenefitDetailsVariants = {
  Accomplished,
  AccomplishedChoice,
  Eligible,
  GrantingUserActionRequired,
  DynamicDiscount,
  CreditLine,
}
