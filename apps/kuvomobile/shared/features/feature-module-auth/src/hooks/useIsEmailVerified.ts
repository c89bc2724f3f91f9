import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { getUserLoginInformation } from '../data/getUserLoginInformation'

async function checkIsEmailVerified(nationalIdNumber: string, nationalIdType: string) {
  const gqlClient = getGqlClientInstance()
  const { isEmailVerified } = await getUserLoginInformation({ gqlClient, nationalIdNumber, nationalIdType })
  return { isEmailVerified }
}

export const useIsEmailVerified = () => ({ checkIsEmailVerified })
