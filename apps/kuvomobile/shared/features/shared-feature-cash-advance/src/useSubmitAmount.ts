import { failureOf, type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import { gql, type SubmitCashAdvanceAmountInput } from '@kuvo/shared-bff-util-documents'
import { useStepMutation } from '@kuvo/shared-feature-orchestrator-flow'
import { cashAdvanceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useTranslation } from 'react-i18next'

const SUBMIT_CASH_ADVANCE_AMOUNT = gql(`
  mutation SubmitCashAdvanceAmount($input: SubmitCashAdvanceAmountInput!) {
    submitCashAdvanceAmount(input: $input) {
      applicationId
    }
  }
`)

const submitAmountAdapter = (gqlClient: GqlClient, input: SubmitCashAdvanceAmountInput) =>
  request(gqlClient, SUBMIT_CASH_ADVANCE_AMOUNT, {
    variables: { input },
    failure: 'Error submitting the amount of a cash advance',
  })

/** Tells the server how much somebody wants; it answers with what that costs. Nobody owes anything yet. */
export function useSubmitAmount(applicationId: string) {
  const { t } = useTranslation('shared-feature-cash-advance', { keyPrefix: 'amount' })
  const gqlClient = useApolloClient()
  const submission = useStepMutation({
    mutationKey: cashAdvanceCacheKeys.amount.mutation(),
    send: (choice: Omit<SubmitCashAdvanceAmountInput, 'applicationId'>) =>
      submitAmountAdapter(gqlClient, { applicationId, ...choice }),
  })
  const { mutate, isUnderWay, isAskedAgain, error } = submission
  return {
    submitAmount: mutate,
    isLoading: isUnderWay,
    /** Why they are still here. */
    failure: isAskedAgain
      ? t('asked-again')
      : error && !isUnderWay
        ? t('failed', { context: failureOf(error) })
        : undefined,
  }
}
