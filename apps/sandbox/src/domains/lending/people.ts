import { inDays } from '../../core/dates.ts'
import type { Persona } from '../../core/person.ts'

export const identity = (number: number, firstName: string, firstLastName: string) => ({
  nationalId: `10000000${number}`,
  phone: `30000000${number}`,
  email: `${firstName.toLowerCase()}@correo.test`,
  firstName,
  firstLastName,
})

const on = { treatment: 'on', config: null }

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
  beatriz: {
    ...identity(34, 'Beatriz', 'Pineda'),
    about: 'Pidió desactivar su cupo',
    creditLineState: 'BLOCKED',
    creditLineReason: 'PER_USER_REQUEST',
  },
  ivan: { ...identity(35, 'Ivan', 'Cardona'), about: 'Usó casi todo su cupo', creditLine: 300_000 },
  silvia: {
    ...identity(36, 'Silvia', 'Betancur'),
    about: 'Tiene un cupo premium, y le ofrecen un crédito más grande',
    premiumTreatment: 'PREMIUM_NC1',
    zuveriSegment: 'SEGMENT_B',
    incentives: ['CUPO', 'ELEVATE_ZUVERI'],
    flags: { IS_PREMIUM_ENABLED: on },
  },
  bruno: {
    ...identity(37, 'Bruno', 'Giraldo'),
    about: 'Puede pagar su crédito más grande hasta en 48 cuotas',
    zuveriSegment: 'SEGMENT_B',
    customZuveriTreatment: 'TREATMENT_48',
    flags: { ENABLE_CUSTOM_ZUVERI_TEST: on },
  },
  adela: {
    ...identity(38, 'Adela', 'Saldarriaga'),
    about: 'Tiene cupo, y le ofrecen otro crédito que va con él',
    zuveriSegment: 'SEGMENT_WITH_CUPO',
    isMultiProductCandidate: true,
  },
  fabio: {
    ...identity(39, 'Fabio', 'Monsalve'),
    about: 'Se le venció el crédito preaprobado',
    role: 'PREAPPROVED_USER',
    preapprovalDays: -3,
  },
  lorena: {
    ...identity(40, 'Lorena', 'Toro'),
    about: 'Ya usó su crédito preaprobado',
    role: 'PREAPPROVED_USER',
    hasUsedPreapproval: true,
  },
  joaquin: {
    ...identity(46, 'Joaquin', 'Ochoa'),
    about: 'Cuando paga todo, su crédito termina y le queda un cupo preaprobado',
    roleAfterPayment: 'PREAPPROVED_USER',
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
  lists: {
    SEGMENT_A: offer(8_000_000, 24),
    SEGMENT_B: offer(15_000_000, 48),
    SEGMENT_WITH_CUPO: offer(6_000_000, 24, { preferencialCopy: 'cross-sell' }),
  },
  copies: {
    LARGER_CREDIT: {
      title: 'Un crédito para algo más grande',
      message: 'Aparte de tu cupo. Úsalo en una compra hasta las 7 p. m. del {{expirationDate}}.',
    },
  },
}

function offer(value: number, installments: number, further: { preferencialCopy?: string } = {}) {
  return {
    copy: 'LARGER_CREDIT',
    value,
    installments,
    ...further,
    get expiration_date() {
      return inDays(40).toISOString().slice(0, 10)
    },
  }
}
