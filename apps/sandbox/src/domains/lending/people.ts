import { inDays } from '../../core/dates.ts'
import type { Persona } from '../../core/person.ts'

export const identity = (number: number, firstName: string, firstLastName: string) => ({
  nationalId: `10000000${number}`,
  phone: `30000000${number}`,
  email: `${firstName.toLowerCase()}@correo.test`,
  firstName,
  firstLastName,
})

export const people: Record<string, Persona> = {
  rosa: {
    ...identity(31, 'Rosa', 'Arbeláez'),
    about: 'Su cupo está en pausa por una revisión, con los pagos al día',
    creditLineState: 'FROZEN',
    creditLineReason: 'ECM_POLICY',
  },
  julian: {
    ...identity(32, 'Julian', 'Caicedo'),
    about: 'Le cerraron el cupo: ya no debe nada, y un aviso se lo cuenta',
    hasLoans: false,
    creditLineState: 'CANCELED',
    creditLineReason: 'ECM_POLICY',
    notice: 'CUPO_CANCELED_BY_ECM_POLICY',
  },
  elena: {
    ...identity(33, 'Elena', 'Murillo'),
    about: 'Le ofrecen un crédito más grande, aparte de su cupo',
    zuveriSegment: 'SEGMENT_A',
    isMultiProductCandidate: true,
    pricingSegment: 'CUPO',
  },
  marta: { ...identity(41, 'Marta', 'Echeverri'), about: 'Ha hecho 45 pagos' },
  ramiro: {
    ...identity(42, 'Ramiro', 'Ibarra'),
    about: 'Sus cuotas se pagan solas desde su banco',
    automaticDebit: 'SCHEDULED',
  },
}

/** The offers by segment. An offer is good until the end of its date in UTC, which is 7 p. m. in Colombia. */
export const largerCredits = {
  lists: { SEGMENT_A: offer(8_000_000, 24), SEGMENT_B: offer(15_000_000, 48) },
  copies: {
    LARGER_CREDIT: {
      title: 'Un crédito para algo más grande',
      message: 'Aparte de tu cupo. Úsalo en una compra hasta las 7 p. m. del {{expirationDate}}.',
    },
  },
}

function offer(value: number, installments: number) {
  return {
    copy: 'LARGER_CREDIT',
    value,
    installments,
    get expiration_date() {
      return inDays(40).toISOString().slice(0, 10)
    },
  }
}
