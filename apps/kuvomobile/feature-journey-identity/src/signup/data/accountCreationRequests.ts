/*
 * Wraps the sign-up's mutations so that a call either resolves with the backend's data or throws.
 * Starting a journey gives the id that goes with each code sent and each code validated. Senders
 * and validators are tables keyed by the recipient, so a caller picks the right mutation without a
 * branch of its own. Creating the user is a separate request that takes its own input.
 */
import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { AccountCreationRecipient, type CreateUserInput } from '@kuvo/shared-bff-util-documents'
import { IdentityModuleGql } from '../../data/IdentityModuleGql'

type Journey = { gqlClient: GqlClient; journeyId: string }

export async function startJourney(gqlClient: GqlClient, phoneNumber: string, includesPasswordInJourney: boolean) {
  const data = await request(gqlClient, IdentityModuleGql.START_ACCOUNT_CREATION_JOURNEY_MUTATION, {
    variables: { startAccountCreationJourneyInput: { phoneNumber, includesPasswordInJourney } },
    failure: 'Error starting account creation journey',
  })
  const { journeyId, secret } = data.startAccountCreationJourney
  // An answer without an id or a secret, or with an empty one, fails here and not at a later step
  // that needs them.
  if (!journeyId || !secret) throw new Error('No journey ID received from server')
  return { data, journeyId, secret }
}

/**
 * Both entries take the journey first and the address second; keep them alike, since callers
 * choose one by the recipient. The failure text serves twice: for a request that fails and for one
 * that comes back without a receipt.
 */
export const codeSenders = {
  [AccountCreationRecipient.Phone]: async ({ gqlClient, journeyId }: Journey, phoneNumber: string) => {
    const failure = 'Error sending phone OTP'
    const data = await request(gqlClient, IdentityModuleGql.SEND_PHONE_OTP_FOR_ACCOUNT_CREATION_JOURNEY_MUTATION, {
      variables: { sendPhoneOTPForAccountCreationInput: { journeyId, phoneNumber } },
      failure,
    })
    return demandReceipt(data, data.sendPhoneOTPForAccountCreationJourney, failure)
  },
  [AccountCreationRecipient.Email]: async ({ gqlClient, journeyId }: Journey, email: string) => {
    const failure = 'Error sending email OTP'
    const data = await request(gqlClient, IdentityModuleGql.SEND_EMAIL_OTP_FOR_ACCOUNT_CREATION_JOURNEY_MUTATION, {
      variables: { sendEmailOTPForAccountCreationInput: { journeyId, email } },
      failure,
    })
    return demandReceipt(data, data.sendEmailOTPForAccountCreationJourney, failure)
  },
}

/** A receipt says nothing about the code: whether it was right shows in where the journey goes. */
export const codeValidators = {
  [AccountCreationRecipient.Phone]: async ({ gqlClient, journeyId }: Journey, otp: string) => {
    const failure = 'Error validating phone OTP'
    const data = await request(gqlClient, IdentityModuleGql.VALIDATE_PHONE_OTP_FOR_ACCOUNT_CREATION_MUTATION, {
      variables: { validatePhoneOTPForAccountCreationInput: { journeyId, otp } },
      failure,
    })
    return demandReceipt(data, data.validatePhoneOtpForAccountCreation, failure)
  },
  // Takes the code where the sender takes the address: both are plain strings, so the compiler
  // won't notice a mix-up.
  [AccountCreationRecipient.Email]: async ({ gqlClient, journeyId }: Journey, otp: string) => {
    const failure = 'Error validating email OTP'
    const data = await request(gqlClient, IdentityModuleGql.VALIDATE_EMAIL_OTP_FOR_ACCOUNT_CREATION_MUTATION, {
      variables: { validateEmailOTPForAccountCreationInput: { journeyId, otp } },
      failure,
    })
    return demandReceipt(data, data.validateEmailOtpForAccountCreation, failure)
  },
}

/**
 * The marketing id travels in the headers, apart from the user's own data.
 */
export async function requestUser(gqlClient: GqlClient, createUserInput: CreateUserInput, marketingId: string) {
  const data = await request(gqlClient, IdentityModuleGql.CREATE_USER_MUTATION, {
    variables: { createUserInput },
    headers: {
      'x-marketing-id': marketingId,
      'x-marketing-source': 'APPSFLYER',
      // The backend expects this of iPhones too.
      'x-marketing-device-os': 'android',
    },
    failure: 'Error creating user',
  })
  // A request can succeed without having been taken in, so received is looked at as well.
  if (!data.createUser.received) throw new Error('User creation was not received by the server')
  return data
}

/**
 * A null receipt and one with received false count the same, and both throw the caller's text.
 * With { received: true } the whole data comes back, not the receipt, so callers keep the typed
 * answer.
 */
function demandReceipt<Data>(data: Data, receipt: { received: boolean } | null, failure: string) {
  if (!receipt?.received) throw new Error(failure)
  return data
}
