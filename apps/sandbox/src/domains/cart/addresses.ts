import { fullName, type Person } from '../../core/person.ts'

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
    const street = `${streetType} ${streetIdentifier} # ${streetComplement1}-${streetComplement2}`
    return additionalInformation ? `${street}, ${additionalInformation}` : street
  },
}
