import { getDefaultAuthToken } from '@kuvo/data-access-default-headers'
import { useApolloClient } from '@kuvo/data-access-graphql'
import type { SubmitLoanProposalInput } from '@kuvo/shared-bff-util-documents'
import { OrchestratorContext, useMoneyStep, useStepMutation } from '@kuvo/shared-feature-orchestrator-flow'
import { use } from 'react'
import { submitLoanProposalAdapter } from './submitLoanProposalAdapter'

export const FEATURE_MODULE_ORIGINATIONS_LOAN_PROPOSAL_SUBMIT_LOAN_PROPOSAL_KEY =
  'FEATURE_MODULE_ORIGINATIONS_LOAN_PROPOSAL_SUBMIT_LOAN_PROPOSAL'

type Choice = Pick<SubmitLoanProposalInput, 'loanProposalId' | 'status'>

/**
 * After a success it stays busy until the server says what comes next, or asks again. So whoever selects and whoever
 * confirms need one each.
 */
export function useSubmitLoanProposal({ applicationId }: { applicationId: string }) {
  const { processId } = use(OrchestratorContext)
  const gqlClient = useApolloClient()
  const { sendOnce } = useMoneyStep()
  const submitLoanProposalMutation = useStepMutation({
    mutationKey: [FEATURE_MODULE_ORIGINATIONS_LOAN_PROPOSAL_SUBMIT_LOAN_PROPOSAL_KEY],
    async send(choice: Choice) {
      const input = { ...choice, checkoutId: processId, checkoutToken: getDefaultAuthToken() }
      const ask = () => submitLoanProposalAdapter({ gqlClient, applicationId, input })
      return choice.status === 'CONFIRMED' ? sendOnce({ processId, choice: String(choice.loanProposalId) }, ask) : ask()
    },
  })
  const { mutate, isUnderWay, isAskedAgain, error, data } = submitLoanProposalMutation
  return { submitLoanProposalMutation, submitLoanProposal: mutate, isLoading: isUnderWay, isAskedAgain, error, data }
}
