import { Envs } from '@kuvo/util-environment'

/** Shared with the server, for passwords that are sent and facts about the person that come back. */
export function userInformationKey() {
  const key = Envs.USER_INFORMATION_ENCRYPTION_KEY
  if (!key) throw new Error('USER_INFORMATION_ENCRYPTION_KEY is not defined')
  return key
}
