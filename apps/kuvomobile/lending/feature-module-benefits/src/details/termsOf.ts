import { Installation } from '@kuvo/util-environment'
import type { DescriptionInput } from './descriptionOf'

/** Goals of paying in the app have terms of their own. */
export const termsOf = ({ goalProgressType }: Pick<DescriptionInput, 'goalProgressType'>) => ({
  url: goalProgressType === 'pay-in-app' ? Installation.PAY_IN_APP_TERMS_URL : undefined,
})
