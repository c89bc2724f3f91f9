import { useApolloClient } from '@kuvo/data-access-graphql'
import { useQuery } from '@tanstack/react-query'
import { GetOriginationsInstallments, UpdatePreapprovalSurveyMutation } from '../data/adapters'
import {
  FEATURE_MODULE_ORIGINATIONS_UPDATE_GET_MONTHLY_PAYMENT_AMOUNTS_KEY,
  FEATURE_MODULE_ORIGINATIONS_UPDATE_UPDATE_PREAPPROVAL_SURVEY_KEY,
} from '../data/keys'
import { useStageMutation } from '../data/useStageMutation'

export function usePreapprovalSurvey(amount: number) {
  const gqlClient = useApolloClient()
  const getMonthlyPaymentAmounts = useQuery({
    queryKey: [FEATURE_MODULE_ORIGINATIONS_UPDATE_GET_MONTHLY_PAYMENT_AMOUNTS_KEY, amount],
    queryFn: () => GetOriginationsInstallments({ gqlClient, amount }),
    enabled: amount > 0,
    select: ({ getOriginationsInstallments: { installments, ...rest } }) => ({
      ...rest,
      installments: installments.map(({ label, value }) => ({ label, value: String(value) })),
    }),
  })
  const updatePreapprovalSurvey = useStageMutation<number>(
    FEATURE_MODULE_ORIGINATIONS_UPDATE_UPDATE_PREAPPROVAL_SURVEY_KEY,
    (requestedAmount, application) => UpdatePreapprovalSurveyMutation({ ...application, requestedAmount }),
  )
  return { getMonthlyPaymentAmounts, updatePreapprovalSurvey }
}
