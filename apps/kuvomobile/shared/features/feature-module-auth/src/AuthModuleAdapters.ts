import { createSessionAdapter } from './data/createSessionAdapter'
import { createUserSecureDevice } from './data/createUserSecureDevice'
import { getUserLoginInformation } from './data/getUserLoginInformation'
import { getUserSecureDevice } from './data/getUserSecureDevice'
import { loginMutation } from './data/loginMutation'
import { getKuvoToken } from './session/getKuvoToken'

export const AuthModuleAdapters = {
  get getKuvoToken() {
    return getKuvoToken
  },
  get loginMutation() {
    return loginMutation
  },
  get createUserSecureDevice() {
    return createUserSecureDevice
  },
  get getUserSecureDevice() {
    return getUserSecureDevice
  },
  get getUserLoginInformation() {
    return getUserLoginInformation
  },
  get createSessionAdapter() {
    return createSessionAdapter
  },
}
