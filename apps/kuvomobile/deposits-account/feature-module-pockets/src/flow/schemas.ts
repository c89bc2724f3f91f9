import { PocketCategoryEnum } from '@kuvo/shared-bff-util-documents'
import { isStringInList } from '@kuvo/util-text-validations'
import {
  check,
  enum_,
  type InferOutput,
  maxLength,
  maxValue,
  minLength,
  minValue,
  number,
  object,
  optional,
  pipe,
  string,
  trim,
} from 'valibot'

export const MAX_POCKET_NAME_LENGTH = 20

interface NameLimits {
  maxNameLength?: number
  existingPocketNames?: string[]
}

const nameRule = ({ maxNameLength = MAX_POCKET_NAME_LENGTH, existingPocketNames = [] }: NameLimits) =>
  pipe(
    string(),
    trim(),
    minLength(1, 'required'),
    maxLength(maxNameLength, 'max-length'),
    check((name) => !isStringInList(name, existingPocketNames), 'pocket-name-already-exists'),
  )

/** Its messages are codes, for which the screens have words. */
export const CreatePocketSchema = ({
  maxAmount = Number.POSITIVE_INFINITY,
  ...name
}: NameLimits & { maxAmount?: number }) =>
  object({
    name: nameRule(name),
    category: optional(enum_(PocketCategoryEnum)),
    icon: optional(string()),
    initialTransferAmount: optional(pipe(number(), maxValue(maxAmount, 'max-amount'))),
    sourceAccountNumberInitialTransfer: optional(string()),
    parentAccountId: string(),
  })

export type CreatePocketForm = InferOutput<ReturnType<typeof CreatePocketSchema>>

export const CreatePocketDefaultValues: CreatePocketForm = {
  name: '',
  category: PocketCategoryEnum.Savings,
  icon: 'hand-coins',
  initialTransferAmount: 0,
  sourceAccountNumberInitialTransfer: '',
  parentAccountId: '',
}

export const EditPocketSchema = (name: NameLimits = {}) =>
  object({ name: nameRule(name), category: enum_(PocketCategoryEnum), icon: optional(string()) })

export type EditPocketForm = InferOutput<ReturnType<typeof EditPocketSchema>>

const moveSchema = (maxAmount = Number.POSITIVE_INFINITY) =>
  object({
    amount: pipe(number(), maxValue(maxAmount, 'max-amount'), minValue(0.01, 'required')),
    originAccountNumber: string(),
    destinationAccountNumber: string(),
  })

export type MoveForm = InferOutput<ReturnType<typeof moveSchema>>

const moveDefaults: MoveForm = { amount: 0, originAccountNumber: '', destinationAccountNumber: '' }

export const PocketDepositSchema = moveSchema
export const PocketDepositDefaultValues = moveDefaults
export const PocketWithdrawSchema = moveSchema
export const PocketWithdrawDefaultValues = moveDefaults
