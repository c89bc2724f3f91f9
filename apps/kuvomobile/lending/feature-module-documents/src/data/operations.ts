import {
  GET_LOAN_IN_GOOD_STANDING,
  GET_LOANS_IN_GOOD_STANDING,
  useGenerateGoodStandingCertificate,
} from './certificates'

export const DocumentsModuleGqlOperations = { GET_LOAN_IN_GOOD_STANDING, GET_LOANS_IN_GOOD_STANDING }
export const DocumentsModuleAdapters = { useGenerateGoodStandingCertificate }
