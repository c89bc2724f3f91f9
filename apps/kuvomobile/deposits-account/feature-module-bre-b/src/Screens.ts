import { BreBKeyBlock } from './screens/block/BreBKeyBlock'
import { BreBKeyCancel } from './screens/cancel/BreBKeyCancel'
import { BreBKeysEdit } from './screens/edit/BreBKeysEdit'
import { BreBKeysExitConfirmation } from './screens/exit/BreBKeysExitConfirmation'
import { BreBFaqSectionDetail } from './screens/faqs/BreBFaqSectionDetail'
import { BreBFaqs } from './screens/faqs/BreBFaqs'
import { BreBKeysHome } from './screens/home/BreBKeysHome'
import { BreBMyKeys } from './screens/keys/BreBMyKeys'
import { KeysAvailability } from './screens/keys/KeysAvailability'
import { KeysOnboarding } from './screens/onboarding/KeysOnboarding'
import { KeysTerms } from './screens/onboarding/KeysTerms'
import { BreBKeysOptions } from './screens/options/BreBKeysOptions'
import { BreBKeyInUse } from './screens/registration/BreBKeyInUse'
import { BreBKeyRegister } from './screens/registration/BreBKeyRegister'
import { BreBKeyRegisteredFeedback } from './screens/registration/BreBKeyRegisteredFeedback'
import { BreBShareKeys } from './screens/share/BreBShareKeys'
import { BreBKeyUnblock } from './screens/unblock/BreBKeyUnblock'

export const Screens = {
  BreBFaqSectionDetail,
  BreBFaqs,
  BreBKeyBlock,
  BreBKeyCancel,
  BreBKeyInUse,
  BreBKeyRegister,
  BreBKeyRegisteredFeedback,
  BreBKeyUnblock,
  BreBKeysEdit,
  BreBKeysExitConfirmation,
  BreBKeysHome,
  BreBKeysOptions,
  BreBMyKeys,
  BreBShareKeys,
  KeysAvailability,
  KeysOnboarding,
  KeysTerms,
}
