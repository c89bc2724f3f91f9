import { ampli } from '@kuvo/data-access-analytics'
import type { AuthState } from '@kuvo/shared-state'
import type { TFunction } from 'i18next'
import { check, email, type InferOutput, nonEmpty, object, pipe, regex, string } from 'valibot'
import { AvailabilityStatuses, PSE_FORM_DOCUMENT_TYPE_OPTIONS, PSE_FORM_PERSON_TYPE_OPTIONS } from '../constants'
import type { FinancialInstitutionStatus } from '../method/usePaymentMethodsAvailability'
import type { Bank } from './banks'

export function PSEFormValidationSchema(t: TFunction, statuses: FinancialInstitutionStatus[], banks: Bank[] = []) {
  const textOf = (key: string) => t(`repayment.pse-form.fields.${key}-error`) || ''
  const required = (field: string) => pipe(string(textOf(`${field}.required`)), nonEmpty(textOf(`${field}.required`)))

  function checkFinancialInstitutionAvailability(code: string) {
    const isClosed = statuses.some(
      (bank) => bank.financialInstitutionCode === code && bank.status === AvailabilityStatuses.UNAVAILABLE,
    )
    const bank = banks.find(({ financialInstitutionCode }) => financialInstitutionCode === code)
    if (isClosed && bank) ampli.viewBankErrorWarning({ bank: bank.financialInstitutionName })
    return !isClosed
  }

  return object({
    financialInstitution: pipe(
      required('financial-institution'),
      check(checkFinancialInstitutionAvailability, textOf('financial-institution.unavailable')),
    ),
    personType: string(),
    documentType: string(),
    documentNumber: pipe(required('document'), regex(/^\d{6,10}$/, textOf('document.format'))),
    email: pipe(required('email'), email(textOf('email.format'))),
  })
}

export type PSEFormValues = InferOutput<ReturnType<typeof PSEFormValidationSchema>>

export const getDocumentTypeOption = (value: unknown) =>
  PSE_FORM_DOCUMENT_TYPE_OPTIONS.find((option) => option.value === String(value))

export const defaultValues = (address?: string, document?: AuthState['document']): PSEFormValues => ({
  financialInstitution: '',
  personType: PSE_FORM_PERSON_TYPE_OPTIONS[0].value,
  documentType: (getDocumentTypeOption(document?.type) ?? PSE_FORM_DOCUMENT_TYPE_OPTIONS[0]).value,
  documentNumber: document?.number ?? '',
  email: address ?? '',
})
