import { type GqlClient, request } from '@kuvo/data-access-graphql'
import { gql } from '@kuvo/shared-bff-util-documents'
import { AppEncryption } from '@kuvo/util-encryption'
import { userInformationKey } from './userInformationKey'

const SET_USER_PASSWORD_MUTATION = gql(`
  mutation SetUserPassword($setUserPasswordInput: SetUserPasswordInput!) {
    setUserPassword(setUserPasswordInput: $setUserPasswordInput) {
      success
    }
  }
`)

type NewPassword = { gqlClient: GqlClient; password: string }

/** Sets the password of the person who is logged in; it travels encrypted. */
export async function setUserPassword({ gqlClient, password }: NewPassword) {
  const { ciphered, authTag, iv } = await AppEncryption.encryptAes(userInformationKey(), password)
  return request(gqlClient, SET_USER_PASSWORD_MUTATION, {
    variables: { setUserPasswordInput: { password: ciphered, authTag, iv } },
    failure: 'Error setting user password',
  })
}
