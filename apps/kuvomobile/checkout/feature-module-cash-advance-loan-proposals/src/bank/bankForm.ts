import { type InferOutput, maxLength, minLength, object, picklist, pipe, regex, string } from 'valibot'

export const AccountType = { Savings: 'savings', Checking: 'checking' } as const
export type AccountType = (typeof AccountType)[keyof typeof AccountType]

export const ACCOUNT_TYPES = [AccountType.Savings, AccountType.Checking] as const

/** Each message is the code of what is wrong: the form has the words for it. */
export const bankFormSchema = object({
  bankCode: pipe(string(), minLength(1, 'required')),
  accountNumber: pipe(string(), minLength(6, 'minLength'), maxLength(20, 'maxLength'), regex(/^[0-9]+$/, 'numeric')),
  accountType: picklist(ACCOUNT_TYPES, 'required'),
})

export type BankFormValues = InferOutput<typeof bankFormSchema>
