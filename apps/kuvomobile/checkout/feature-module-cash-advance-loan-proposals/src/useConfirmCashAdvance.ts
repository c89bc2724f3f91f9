import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import { type ConfirmCashAdvanceInput, gql } from '@kuvo/shared-bff-util-documents'
import { CASH_ADVANCE, useMoneyStep, useStepMutation } from '@kuvo/shared-feature-orchestrator-flow'
import { cashAdvanceCacheKeys } from '@kuvo/shared-query-cache-keys'

const CONFIRM_CASH_ADVANCE = gql(`
  mutation ConfirmCashAdvance($input: ConfirmCashAdvanceInput!) {
    confirmCashAdvance(input: $input) {
      applicationId
    }
  }
`)

interface Confirmation {
  gqlClient: GqlClient
  input: ConfirmCashAdvanceInput
  idempotencyKey: string
}

const confirmCashAdvanceAdapter = ({ gqlClient, input, idempotencyKey }: Confirmation) =>
  request(gqlClient, CONFIRM_CASH_ADVANCE, {
    variables: { input },
    failure: 'Error confirming a cash advance',
    idempotencyKey,
  })

/** By this somebody borrows. It stays busy until the server’s next step takes the screen’s place. */
export function useConfirmCashAdvance(applicationId: string) {
  const gqlClient = useApolloClient()
  const { sendOnce } = useMoneyStep(CASH_ADVANCE)
  const confirmation = useStepMutation({
    mutationKey: cashAdvanceCacheKeys.confirmation.mutation(),
    send: (loan: Omit<ConfirmCashAdvanceInput, 'applicationId'>) =>
      sendOnce({ processId: applicationId, choice: JSON.stringify(loan) }, (idempotencyKey) =>
        confirmCashAdvanceAdapter({ gqlClient, input: { applicationId, ...loan }, idempotencyKey }),
      ),
  })
  const { mutate, isUnderWay, isAskedAgain, error } = confirmation
  return { confirm: mutate, isLoading: isUnderWay, isAskedAgain, error }
}
