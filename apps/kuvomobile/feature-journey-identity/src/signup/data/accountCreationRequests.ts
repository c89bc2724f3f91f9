import { type GqlClient, type GraphQLOutcome, handleGraphQLErrors } from '@kuvo/data-access-graphql'
import { AccountCreationRecipient, type CreateUserInput } from '@kuvo/shared-bff-util-documents'
import { IdentityModuleGql } from '../../data/IdentityModuleGql'

type Journey = { gqlClient: GqlClient; journeyId: string }

const errorPolicy = 'all'

export async function startJourney(gqlClient: GqlClient, phoneNumber: string, includesPasswordInJourney: boolean) {
  const answer = await gqlClient.mutate({
    mutation: IdentityModuleGql.START_ACCOUNT_CREATION_JOURNEY_MUTATION,
    variables: { startAccountCreationJourneyInput: { phoneNumber, includesPasswordInJourney } },
    errorPolicy,
  })
  const data = handleGraphQLErrors(answer, 'Error starting account creation journey')
  const { journeyId, secret } = data?.startAccountCreationJourney ?? {}
  if (!data || !journeyId || !secret) throw new Error('No journey ID received from server')
  return { data, journeyId, secret }
}

export const codeSenders = {
  [AccountCreationRecipient.Phone]: async ({ gqlClient, journeyId }: Journey, phoneNumber: string) => {
    const answer = await gqlClient.mutate({
      mutation: IdentityModuleGql.SEND_PHONE_OTP_FOR_ACCOUNT_CREATION_JOURNEY_MUTATION,
      variables: { sendPhoneOTPForAccountCreationInput: { journeyId, phoneNumber } },
      errorPolicy,
    })
    return demandReceipt(answer, (data) => data.sendPhoneOTPForAccountCreationJourney, 'Error sending phone OTP')
  },
  [AccountCreationRecipient.Email]: async ({ gqlClient, journeyId }: Journey, email: string) => {
    const answer = await gqlClient.mutate({
      mutation: IdentityModuleGql.SEND_EMAIL_OTP_FOR_ACCOUNT_CREATION_JOURNEY_MUTATION,
      variables: { sendEmailOTPForAccountCreationInput: { journeyId, email } },
      errorPolicy,
    })
    return demandReceipt(answer, (data) => data.sendEmailOTPForAccountCreationJourney, 'Error sending email OTP')
  },
}

/** A receipt says nothing about the code: whether it was right shows in where the journey goes. */
export const codeValidators = {
  [AccountCreationRecipient.Phone]: async ({ gqlClient, journeyId }: Journey, otp: string) => {
    const answer = await gqlClient.mutate({
      mutation: IdentityModuleGql.VALIDATE_PHONE_OTP_FOR_ACCOUNT_CREATION_MUTATION,
      variables: { validatePhoneOTPForAccountCreationInput: { journeyId, otp } },
      errorPolicy,
    })
    return demandReceipt(answer, (data) => data.validatePhoneOtpForAccountCreation, 'Error validating phone OTP')
  },
  [AccountCreationRecipient.Email]: async ({ gqlClient, journeyId }: Journey, otp: string) => {
    const answer = await gqlClient.mutate({
      mutation: IdentityModuleGql.VALIDATE_EMAIL_OTP_FOR_ACCOUNT_CREATION_MUTATION,
      variables: { validateEmailOTPForAccountCreationInput: { journeyId, otp } },
      errorPolicy,
    })
    return demandReceipt(answer, (data) => data.validateEmailOtpForAccountCreation, 'Error validating email OTP')
  },
}

export async function requestUser(gqlClient: GqlClient, createUserInput: CreateUserInput, marketingId: string) {
  const answer = await gqlClient.mutate({
    mutation: IdentityModuleGql.CREATE_USER_MUTATION,
    variables: { createUserInput },
    context: {
      headers: {
        ...(marketingId && { 'x-marketing-id': marketingId }),
        'x-marketing-source': 'APPSFLYER',
        // The backend expects this of iPhones too.
        'x-marketing-device-os': 'android',
      },
    },
    errorPolicy,
  })
  const data = handleGraphQLErrors(answer, 'Error creating user')
  if (!data?.createUser.received) throw new Error('User creation was not received by the server')
  return data
}

function demandReceipt<Data>(
  answer: GraphQLOutcome<Data>,
  receiptOf: (data: Data) => { received: boolean },
  message: string,
) {
  const data = handleGraphQLErrors(answer, message)
  if (!data || !receiptOf(data)?.received) throw new Error(message)
  return data
}
