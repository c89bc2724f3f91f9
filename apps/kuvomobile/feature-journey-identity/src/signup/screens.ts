import { AuthRoutes } from '@kuvo/feature-module-auth'
import type { ScreenList } from '../navigation/ScreenList'
import { AccountCreationStack } from './AccountCreationStack'

/** Screens that the sign-up adds to the journey; the stack of its steps is one of them. */
export const signupScreens: ScreenList = {
  [AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION]: () => AccountCreationStack,
}
