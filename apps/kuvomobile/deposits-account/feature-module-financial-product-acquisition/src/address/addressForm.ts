import { minLength, nonEmpty, object, optional, pipe, string, trim } from 'valibot'

/** The views of a step that asks for an address. */
export enum AddressScreenState {
  COMPLETION = 0,
  VERIFICATION = 1,
  CONFIRMATION = 2,
}

interface Option {
  label: string
  value: string
}

export interface AddressValues {
  googlePlaceApiId?: string
  department: Option
  municipality: Option
  formattedAddress: string
  additionalInformation?: string
}

const SHORTEST = 10

type Fault = 'required' | 'short'

export const schema = (t: (fault: Fault) => string) => {
  const required = pipe(string(), nonEmpty(t('required')))
  const option = object({ label: required, value: required })
  return object({
    googlePlaceApiId: optional(string()),
    department: option,
    municipality: option,
    formattedAddress: pipe(string(), trim(), nonEmpty(t('required')), minLength(SHORTEST, t('short'))),
    additionalInformation: optional(string()),
  })
}

export const nowhere: Option = { label: '', value: '' }

export const defaultValues: AddressValues = {
  googlePlaceApiId: '',
  department: nowhere,
  municipality: nowhere,
  formattedAddress: '',
  additionalInformation: '',
}
