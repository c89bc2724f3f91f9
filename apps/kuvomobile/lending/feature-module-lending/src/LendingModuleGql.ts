import { AuthModuleGql } from '@kuvo/feature-module-auth'
import {
  GetAuthenticatedClientDocument,
  GetLoansDocument,
  GetPreapprovalLendingInfoDocument,
  GetUserRoleDocument,
} from '@kuvo/shared-bff-util-documents'

export const LendingModuleGql = {
  GET_AUTHENTICATED_CLIENT_QUERY: GetAuthenticatedClientDocument,
  GET_LOANS_QUERY: GetLoansDocument,
  get GET_ELIGIBILITY_QUERY() {
    return AuthModuleGql.GET_ELIGIBILITY_CONFIG_QUERY
  },
  GET_PREAPPROVAL_LENDING_INFO_QUERY: GetPreapprovalLendingInfoDocument,
  GET_USER_ROLE_QUERY: GetUserRoleDocument,
}
