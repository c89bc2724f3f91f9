import { getGqlClientInstance } from '@kuvo/data-access-graphql'
import { getUserLoginInformation } from '../data/getUserLoginInformation'

async function checkIsEmailVerified(nationalIdNumber: string, nationalIdType: string) {
  const gqlClient = getGqlClientInstance()
  const person = { gqlClient, nationalIdNumber, nationalIdType }
  const { isEmailVerified } = await getUserLoginInformation({ ...person, needsEmail: true })
  return { isEmailVerified }
}

export const useIsEmailVerified = () => ({ checkIsEmailVerified })
