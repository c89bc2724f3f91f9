import { IdentificationPseType, UserType } from '@kuvo/shared-bff-util-documents'
import type { AuthState } from '@kuvo/shared-state'
import {
  email,
  enum_,
  forward,
  literal,
  maxValue,
  minValue,
  nonEmpty,
  number,
  object,
  optional,
  partialCheck,
  pipe,
  string,
  variant,
} from 'valibot'
import { CashInMethod, idRegex, MOST_BY_BRE_B, MOST_BY_PSE } from './constants'

/** One form for all steps. What is wrong is a code; each screen has its words for it. */
export interface CashInValues {
  method?: CashInMethod
  amount: number
  selectedBankId: string
  email: string
  userType: UserType
  identificationType: IdentificationPseType
  identificationNumber: string
  description?: string
  /** The picture of the code that was made last. */
  qrCodeImageContent?: string
}

const required = pipe(string(), nonEmpty('required'))

const PseSchema = pipe(
  object({
    method: literal(CashInMethod.PSE),
    amount: pipe(number(), minValue(1, 'min-error'), maxValue(MOST_BY_PSE, 'max-error')),
    selectedBankId: required,
    email: pipe(required, email('invalid')),
    userType: enum_(UserType),
    identificationType: enum_(IdentificationPseType),
    identificationNumber: required,
  }),
  forward(
    partialCheck(
      [['identificationType'], ['identificationNumber']],
      ({ identificationType, identificationNumber }) =>
        !identificationNumber || idRegex[identificationType].test(identificationNumber),
      'invalid',
    ),
    ['identificationNumber'],
  ),
)

const BreBSchema = object({
  method: literal(CashInMethod.BRE_B),
  amount: optional(pipe(number(), maxValue(MOST_BY_BRE_B, 'breb-max-error'))),
  description: optional(string()),
  qrCodeImageContent: optional(string()),
})

export const CashInSchema = variant('method', [PseSchema, BreBSchema])

/** As the session calls them. */
const documentTypes = Object.entries({
  ...IdentificationPseType,
  CC: IdentificationPseType.ColombiaCc,
  CE: IdentificationPseType.ForeignerCc,
})

/** Most people bring money from an account of their own. */
export const CashInDefaultValues = ({ email = '', document }: Pick<AuthState, 'email' | 'document'>): CashInValues => ({
  method: undefined,
  amount: 0,
  selectedBankId: '',
  email,
  userType: UserType.Person,
  identificationType: documentTypes.find(([name]) => name === document?.type)?.[1] ?? IdentificationPseType.ColombiaCc,
  identificationNumber: document?.number ?? '',
})
