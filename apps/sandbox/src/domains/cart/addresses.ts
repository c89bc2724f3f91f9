import { randomUUID } from 'node:crypto'
import { badInput, notFound } from '../../core/errors.ts'
import { fullName, type Person } from '../../core/person.ts'
import { isKnownPlace } from './places.ts'

export type Address = {
  addressId: string
  name: string
  receiverName: string
  streetType: string
  streetIdentifier: string
  streetComplement1: string
  streetComplement2: string
  additionalInformation: string | null
  reference: string | null
  neighborhood: string
  city: string
  state: string
  country: string
  postalCode: string
  isSelected: boolean
}

export const addressesFor = (person: Person): Address[] => [
  {
    addressId: 'casa',
    name: 'Casa',
    streetType: 'Calle',
    streetIdentifier: '72',
    streetComplement1: '10',
    streetComplement2: '34',
    additionalInformation: 'Apto 502',
    reference: 'Portería azul',
    neighborhood: 'Quinta Camacho',
    city: 'Bogotá',
    state: 'Bogotá, D. C.',
    postalCode: '110231',
    receiverName: fullName(person),
    country: 'Colombia',
    isSelected: true,
  },
  {
    addressId: 'trabajo',
    name: 'Trabajo',
    streetType: 'Carrera',
    streetIdentifier: '43A',
    streetComplement1: '1',
    streetComplement2: '50',
    additionalInformation: 'Piso 8',
    reference: null,
    neighborhood: 'El Poblado',
    city: 'Medellín',
    state: 'Antioquia',
    postalCode: '050021',
    receiverName: fullName(person),
    country: 'Colombia',
    isSelected: false,
  },
]

export const addressFields = {
  formattedStateAndCity: ({ city, state }: Address) => (state.startsWith(city) ? state : `${city}, ${state}`),
  formattedStreetAddress: (address: Address) => {
    const { streetType, streetIdentifier, streetComplement1, streetComplement2, additionalInformation } = address
    const number = [streetComplement1, streetComplement2].filter(Boolean).join('-')
    const street = `${streetType} ${streetIdentifier} # ${number}`
    return additionalInformation ? `${street}, ${additionalInformation}` : street
  },
}

/** As the app's form fills it; what is left empty may also be missing. */
export type Written = Partial<Omit<Address, 'addressId' | 'isSelected'>>

const demanded = ['streetType', 'streetIdentifier', 'streetComplement1', 'neighborhood', 'city', 'state'] as const

function complete(written: Written, receiver: string) {
  const missing = demanded.filter((name) => !written[name]?.trim())
  if (missing.length > 0) throw badInput(`Missing in the address: ${missing.join(', ')}`)
  const { state = '', city = '' } = written
  if (!isKnownPlace({ state, city })) throw badInput(`There is no ${city} in ${state}`)
  return {
    name: written.name || 'Mi dirección',
    receiverName: written.receiverName || receiver,
    streetType: written.streetType ?? '',
    streetIdentifier: written.streetIdentifier ?? '',
    streetComplement1: written.streetComplement1 ?? '',
    streetComplement2: written.streetComplement2 ?? '',
    additionalInformation: written.additionalInformation || null,
    reference: written.reference || null,
    neighborhood: written.neighborhood ?? '',
    city,
    state,
    country: 'Colombia',
    postalCode: written.postalCode ?? '',
  }
}

type Holder = { addresses: Address[] }

/** The first one is chosen at once: there is nothing to choose between. */
export function addAddress(holder: Holder, written: Written, receiver: string) {
  const isSelected = holder.addresses.length === 0
  holder.addresses.push({ ...complete(written, receiver), addressId: randomUUID(), isSelected })
  return holder
}

export function changeAddress(holder: Holder, id: string, written: Written, receiver: string) {
  Object.assign(addressOf(holder, id), complete(written, receiver))
  return holder
}

export function deleteAddress(holder: Holder, id: string) {
  const { isSelected } = addressOf(holder, id)
  holder.addresses = holder.addresses.filter(({ addressId }) => addressId !== id)
  const [first] = holder.addresses
  if (isSelected && first) first.isSelected = true
  return holder
}

export function selectAddress(holder: Holder, id: string, isSelected: boolean) {
  const chosen = addressOf(holder, id)
  if (isSelected) for (const address of holder.addresses) address.isSelected = address === chosen
  else chosen.isSelected = false
  return holder
}

function addressOf({ addresses }: Holder, id: string) {
  const address = addresses.find(({ addressId }) => addressId === id)
  if (!address) throw notFound('There is no such address')
  return address
}
