import {
  type GqlClient,
  GraphQLException,
  getGraphQLErrors,
  isGraphQLException,
  request,
} from '@kuvo/data-access-graphql'
import {
  ACCEPT_PRIVACY_POLICY_MUTATION,
  CONFIRM_NATIONAL_IDENTIFICATION_EXPEDITION_MUTATION,
  GET_ORIGINATIONS_INSTALLMENTS_QUERY,
  UPDATE_DEVICE_INFORMATION_MUTATION,
  UPDATE_PERSONAL_INFORMATION_MUTATION,
  UPDATE_PREAPPROVAL_SURVEY_MUTATION,
  VALIDATE_BASIC_IDENTITY_MUTATION,
} from './documents'

/** What every stage says of the application. */
export interface Application {
  gqlClient: GqlClient
  applicationId: string
  originationsToken: string
}

/** "No" without an error is a no all the same: the server keeps the application where it is. */
function demandSuccess({ success }: { success: boolean }, failure: string) {
  if (!success) throw new GraphQLException(failure, { result: { data: { success } } })
}

/** The server has read what was sent, and finds it wrong. */
export const isTurnedDown = (error: unknown) =>
  isGraphQLException(error) && Boolean(error.result?.data) && getGraphQLErrors(error.result).length === 0

export async function UpdateDeviceInformation({
  gqlClient,
  ...input
}: Application & { ipAddress: string; userAgent: string; blackboxId: string }) {
  const failure = 'Error updating device information'
  const data = await request(gqlClient, UPDATE_DEVICE_INFORMATION_MUTATION, { variables: { input }, failure })
  demandSuccess(data.updateDeviceInformation, failure)
}

export async function UpdatePersonalInformationMutation({
  gqlClient,
  ...input
}: Application & { gender: string; birthday: string }) {
  const failure = 'Error updating personal information'
  const data = await request(gqlClient, UPDATE_PERSONAL_INFORMATION_MUTATION, { variables: { input }, failure })
  demandSuccess(data.updatePersonalInformation, failure)
}

export async function ConfirmNationalIdentificationExpedition({
  gqlClient,
  ...input
}: Application & { nationalIdentificationExpeditionDate: string }) {
  const failure = 'Error confirming national identification expedition'
  const options = { variables: { input }, failure }
  const data = await request(gqlClient, CONFIRM_NATIONAL_IDENTIFICATION_EXPEDITION_MUTATION, options)
  demandSuccess(data.confirmNationalIdentificationExpedition, failure)
}

export async function ValidateBasicIdentity({
  gqlClient,
  ...input
}: Application & { nationalIdentificationExpeditionDate: string; firstLastName: string }) {
  const failure = 'Error validating basic identity'
  const data = await request(gqlClient, VALIDATE_BASIC_IDENTITY_MUTATION, { variables: { input }, failure })
  demandSuccess(data.validateBasicIdentity, failure)
}

interface Acceptance {
  gqlClient: GqlClient
  applicationId: string
  kuvoToken: string
  acceptance: boolean
}

export async function acceptPrivacyPolicy({ gqlClient, applicationId, kuvoToken, acceptance }: Acceptance) {
  const failure = 'Error accepting privacy policy'
  const input = { applicationId, originationsToken: kuvoToken, isMarketingOptIn: acceptance }
  const data = await request(gqlClient, ACCEPT_PRIVACY_POLICY_MUTATION, { variables: { input }, failure })
  demandSuccess(data.acceptPrivacyPolicy, failure)
}

export async function UpdatePreapprovalSurveyMutation({
  gqlClient,
  ...input
}: Application & { requestedAmount: number }) {
  const failure = 'Error updating preapproval survey'
  const data = await request(gqlClient, UPDATE_PREAPPROVAL_SURVEY_MUTATION, { variables: { input }, failure })
  demandSuccess(data.updatePreapprovalSurvey, failure)
}

export const GetOriginationsInstallments = ({ gqlClient, amount }: { gqlClient: GqlClient; amount: number }) =>
  request(gqlClient, GET_ORIGINATIONS_INSTALLMENTS_QUERY, {
    variables: { input: { amount } },
    failure: 'Error getting originations installments',
  })
