import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { gql, type SubmitLoanProposalInput } from '@kuvo/shared-bff-util-documents'

const SUBMIT_ORIGINATION_LOAN_PROPOSAL = gql(`
  mutation SubmitOriginationLoanProposal($applicationId: String!, $input: SubmitLoanProposalInput!) {
    submitOriginationLoanProposal(applicationId: $applicationId, input: $input) {
      applicationId
    }
  }
`)

interface Submission {
  gqlClient: GqlClient
  applicationId: string
  input: SubmitLoanProposalInput
}

export const submitLoanProposalAdapter = ({ gqlClient, applicationId, input }: Submission) =>
  request(gqlClient, SUBMIT_ORIGINATION_LOAN_PROPOSAL, {
    variables: { applicationId, input },
    failure: 'Error submitting a loan proposal',
  })
