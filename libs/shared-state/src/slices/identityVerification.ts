import {
  type IdentityVerificationProvider,
  type IdentityVerificationResult,
  IdType,
} from '../enumerations/identityVerification'

export interface IdentityVerificationState {
  active: boolean
  identityVerificationId: string
  callbackScreenName?: string
  result?: IdentityVerificationResult
  originStackNavigator?: string
  inputData?: unknown
  selectedDocumentVersionInIdv: IdType
  provider?: IdentityVerificationProvider
}

export const identityVerification: IdentityVerificationState = {
  active: false,
  identityVerificationId: '',
  callbackScreenName: undefined,
  result: undefined,
  originStackNavigator: undefined,
  inputData: undefined,
  selectedDocumentVersionInIdv: IdType.CEDULA_AMARILLA,
  provider: undefined,
}
