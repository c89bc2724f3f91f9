import { CardType } from '@kuvo/shared-bff-util-documents'
import {
  type InferOutput,
  literal,
  minLength,
  nonEmpty,
  object,
  optional,
  pipe,
  string,
  undefined_,
  variant,
} from 'valibot'

const SHORTEST_ADDRESS = 10

/** Where a card is sent to. `required` and `tooShort` are for the person who writes it. */
export const deliveryAddressSchema = (required = 'required', tooShort?: string) => {
  const text = pipe(string(), nonEmpty(required))
  const place = object({ label: text, value: text })
  return object({
    googlePlaceApiId: optional(string()),
    formattedAddress: pipe(text, minLength(SHORTEST_ADDRESS, tooShort)),
    additionalInformation: optional(string()),
    department: place,
    municipality: place,
  })
}

export type DeliveryAddress = InferOutput<ReturnType<typeof deliveryAddressSchema>>

const accountId = pipe(string(), nonEmpty('required'))

export const CreateCardSchema = variant('cardType', [
  object({ cardType: literal(CardType.Physical), accountId, address: deliveryAddressSchema() }),
  object({ cardType: literal(CardType.Virtual), accountId, address: optional(undefined_()) }),
])

/** The form while it is filled in. */
export interface CreateCardForm {
  cardType?: CardType
  accountId: string
  address?: DeliveryAddress
}

const nowhere = { label: '', value: '' }
export const emptyAddress: DeliveryAddress = { formattedAddress: '', department: nowhere, municipality: nowhere }
