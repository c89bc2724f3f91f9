import { CreatePocketCategory } from './category/CreatePocketCategory'
import { EditPocketCategory } from './category/EditPocketCategory'
import { CreatePocketAmount } from './create/CreatePocketAmount'
import { CreatePocketFeedback } from './create/CreatePocketFeedback'
import { CreatePocketName } from './create/CreatePocketName'
import { CreatePocketStatus } from './create/CreatePocketStatus'
import { PocketDetails } from './detail/PocketDetails'
import { EditPocketName } from './edit/EditPocketName'
import { PocketsFaqs } from './faqs/PocketsFaqs'
import { PocketsHome } from './home/PocketsHome'
import { PocketDeposit, PocketWithdraw } from './move/MoveMoney'
import { PocketsOnboarding } from './onboarding/PocketsOnboarding'
import { PocketSettings } from './settings/PocketSettings'

export const Screens = {
  PocketsHome,
  CreatePocketCategory,
  CreatePocketName,
  CreatePocketAmount,
  CreatePocketStatus,
  CreatePocketFeedback,
  EditPocketCategory,
  EditPocketName,
  PocketDetails,
  PocketSettings,
  PocketDeposit,
  PocketWithdraw,
  PocketsFaqs,
  PocketsOnboarding,
}
