import { useApolloClient } from '@kuvo/data-access-graphql'
import type { SelectPaymentMethodInput } from '@kuvo/shared-bff-util-documents'
import { useMoneyStep, useStepMutation } from '@kuvo/shared-feature-orchestrator-flow'
import { useState } from 'react'
import { FEATURE_MODULE_CHECKOUT_PAYMENT_METHODS_SELECT_PAYMENT_METHOD_KEY, PSE_PAYMENT_METHOD_ID } from './constants'
import { selectPaymentMethodAdapter } from './selectPaymentMethodAdapter'

/** Chooses how to pay. After a success it stays busy until the server says what comes next, or asks again. */
export function useSelectPaymentMethod() {
  const gqlClient = useApolloClient()
  const { sendOnce } = useMoneyStep()
  const [chosenId, setChosenId] = useState<string>()
  const selectPaymentMethodMutation = useStepMutation({
    mutationKey: [FEATURE_MODULE_CHECKOUT_PAYMENT_METHODS_SELECT_PAYMENT_METHOD_KEY],
    async send(input: SelectPaymentMethodInput) {
      const ask = () => selectPaymentMethodAdapter({ gqlClient, input })
      const { selectedPaymentMethodId: choice } = input
      const processId = String(input.checkoutId)
      // A loan isn't one yet; at the bank, money moves from here on.
      return choice === PSE_PAYMENT_METHOD_ID ? sendOnce({ processId, choice }, ask) : ask()
    },
  })
  const { mutateAsync, error, data, isAskedAgain } = selectPaymentMethodMutation
  const selectedMethodId = isAskedAgain ? undefined : chosenId

  async function selectPaymentMethod(input: SelectPaymentMethodInput) {
    setChosenId(input.selectedPaymentMethodId)
    try {
      return await mutateAsync(input)
    } catch (error) {
      setChosenId(undefined)
      throw error
    }
  }
  return {
    selectPaymentMethod,
    selectedMethodId,
    isLoading: selectedMethodId !== undefined,
    isAskedAgain,
    error,
    data,
    selectPaymentMethodMutation,
  }
}
