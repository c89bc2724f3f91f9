import type { Persona } from '../../core/person.ts'

const applicant = (number: number, firstName: string, firstLastName: string) => ({
  nationalId: `10000000${number}`,
  phone: `30000000${number}`,
  email: `${firstName
    .normalize('NFD')
    .replace(/[^A-Za-z]/g, '')
    .toLowerCase()}@correo.test`,
  firstName,
  firstLastName,
  role: 'LEAD' as const,
})

/** What becomes of their request for a credit line. */
export const people: Record<string, Persona> = {
  isidora: {
    ...applicant(91, 'Isidora', 'Santos'),
    about: 'Si pide un cupo, le aprueban uno para empezar',
    creditDecision: 'INTRO',
  },
  oscar: { ...applicant(92, 'Óscar', 'Peralta'), about: 'Si pide un cupo, se lo aprueban', creditDecision: 'CUPO' },
  zoe: {
    ...applicant(93, 'Zoe', 'Galvis'),
    about: 'Si pide un cupo, le aprueban un crédito más grande',
    creditDecision: 'ZUVERI',
  },
  saul: {
    ...applicant(94, 'Saúl', 'Duarte'),
    about: 'Si pide un cupo, le aprueban un crédito de otro tipo',
    creditDecision: 'SLD',
  },
  renata: { ...applicant(95, 'Renata', 'Cano'), about: 'Si pide un cupo, le dicen que no', creditDecision: 'REJECTED' },
  elkin: {
    ...applicant(96, 'Elkin', 'Varón'),
    about: 'Dejó a medias una solicitud de cupo, y ya venció',
    creditDecision: 'EXPIRED',
  },
}
