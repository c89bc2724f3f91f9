import { Installation } from '@kuvo/util-environment'

export const termsAndConditionsUrl = Installation.KUVO_TERMS_URL
