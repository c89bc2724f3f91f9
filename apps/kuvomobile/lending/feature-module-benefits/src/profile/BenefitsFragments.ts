import {
  ButtonSingleFragment,
  DescriptionSingleFragment,
  DescriptionWithButtonFragment,
  InvitationTextFragment,
  ProgressFragment,
  StandardFooterFragment,
} from '../cards/bodies'
import {
  AccentHeaderFragment,
  ActionHeaderFragment,
  GradientHeaderFragment,
  StandardHeaderFragment,
} from '../cards/headers'

/** What the profile's cards are made of. Its namesake in `fragments` serves the pages. */
export const BenefitsFragments = {
  DescriptionSingleFragment,
  DescriptionWithButtonFragment,
  InvitationTextFragment,
  ProgressFragment,
  StandardFooterFragment,
  AccentHeaderFragment,
  ActionHeaderFragment,
  GradientHeaderFragment,
  StandardHeaderFragment,
  ButtonSingleFragment,
}
