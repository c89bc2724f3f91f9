import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { GetDepositsAccountDocument } from '@kuvo/shared-bff-util-documents'

/** For whoever needs the account before any savings screen has been open. */
export async function readAccountId(gqlClient: GqlClient) {
  const { getDepositsAccount } = await request(gqlClient, GetDepositsAccountDocument, {
    failure: 'Failed getting deposits account',
  })
  return getDepositsAccount.accountDetail?.accountId ?? ''
}
