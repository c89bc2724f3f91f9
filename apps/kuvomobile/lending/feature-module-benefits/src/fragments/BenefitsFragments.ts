import { ClockTimer } from '../winners/ClockTimer'
import { WinnerMessage } from '../winners/WinnerMessage'
import { AvatarIconGradient, ImageIcon, ImageIconGradient, PrimaryIcon, SmallImageIcon, StandardIcon } from './icons'
import { ProgressFragment } from './ProgressFragment'
import { TermsConditions } from './TermsConditions'
import { BenefitDescriptionItem, BlueCaption, Caption, SectionTitle, Title } from './words'

/** What the pages of benefits are made of. */
export const BenefitsFragments = {
  Caption,
  BlueCaption,
  Title,
  SectionTitle,
  ClockTimer,
  WinnerMessage,
  BenefitDescriptionItem,
  TermsConditions,
  StandardIcon,
  PrimaryIcon,
  ImageIcon,
  ImageIconGradient,
  ProgressFragment,
  AvatarIconGradient,
  SmallImageIcon,
}
