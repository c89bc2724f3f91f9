import type { Persona } from '../../core/person.ts'

const newcomer = (number: number, firstName: string, firstLastName: string) => ({
  nationalId: `1000000${number}`,
  phone: `3000000${number}`,
  email: `${firstName
    .normalize('NFD')
    .replace(/[^A-Za-z]/g, '')
    .toLowerCase()}@correo.test`,
  firstName,
  firstLastName,
  role: 'LEAD' as const,
})

/** What becomes of the account that they want to open. The others get theirs. */
export const people: Record<string, Persona> = {
  benito: {
    ...newcomer(201, 'Benito', 'Arias'),
    about: 'Si abre una cuenta de ahorros, alguien revisa sus datos con calma',
    openingDecision: 'ON_HOLD',
  },
  dalia: {
    ...newcomer(202, 'Dalia', 'Franco'),
    about: 'No le abren la cuenta de ahorros; si empieza otra vez, su cuenta nombra un rato la solicitud de antes',
    openingDecision: 'REJECTED',
    openingListedSeconds: 8,
  },
  hilda: {
    ...newcomer(205, 'Hilda', 'Mora'),
    about: 'Le niegan la cuenta de ahorros',
    openingDecision: 'DENIED',
  },
  isaias: {
    ...newcomer(206, 'Isaías', 'Prado'),
    about: 'Su solicitud de cuenta de ahorros se vence en el camino',
    openingDecision: 'ABANDONED',
  },
  evaristo: {
    ...newcomer(203, 'Evaristo', 'Tovar'),
    about: 'Kuvo CF no le puede abrir una cuenta, y se lo dice antes de preguntarle nada',
    isBlockedForSavings: true,
  },
  faustino: {
    ...newcomer(204, 'Faustino', 'Lozano'),
    about: 'Si abre una cuenta de ahorros, algo falla en el camino',
    openingDecision: 'FAILED',
  },
}
