import { type InferOutput, nonEmpty, object, pipe, string, trim } from 'valibot'

const required = pipe(string(), trim(), nonEmpty())

export const schema = object({
  name: string(),
  receiverName: string(),
  streetType: required,
  streetIdentifier: required,
  streetComplement1: required,
  streetComplement2: string(),
  additionalInformation: string(),
  neighborhood: required,
  city: required,
  state: required,
  postalCode: string(),
})

export type AddressFormValues = InferOutput<typeof schema>

export const defaultValues: AddressFormValues = {
  name: '',
  receiverName: '',
  streetType: '',
  streetIdentifier: '',
  streetComplement1: '',
  streetComplement2: '',
  additionalInformation: '',
  neighborhood: '',
  city: '',
  state: '',
  postalCode: '',
}
