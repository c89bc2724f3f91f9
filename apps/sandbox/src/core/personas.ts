/*
 * Defines the people the sandbox starts with, keyed by a short lowercase name. Each entry spreads
 * the result of `identity` first and then adds what sets this person apart, so a field written
 * below the spread wins over a generated one. National id and phone come from the number alone, so
 * a new entry needs a number that no other entry has. The record is built once, while the module
 * loads.
 */
import type { Persona } from './person.ts'

/**
 * One object shared by the flags of several people, so changing it in place would change it for
 * them all. It has to stand above `personas`, which reads it while the module loads; `identity`
 * may stand below because function declarations are hoisted.
 */
const on = { treatment: 'on', config: null }

/** The people one can log in as; a domain adds its own with `people`. */
export const personas: Record<string, Persona> = {
  ana: {
    ...identity(1, 'Ana', 'María', 'Gómez', 'Restrepo'),
    about: 'Tiene una cuota vencida de su crédito',
    // Somebody who owes an instalment buys at the usual rate.
    incentives: [],
    purchaseRoad: 'WEB',
    savingsStage: 'ACTIVE',
  },
  carlos: {
    ...identity(2, 'Carlos', 'Andrés', 'Ramírez', 'Ospina'),
    about: 'Todo al día, con un avance de efectivo por pedir; su teléfono es un dispositivo seguro',
    incentives: ['ELEVATE'],
    device: 'enrolled',
    cashAdvance: 'AVAILABLE',
    savingsStage: 'ACTIVE',
    zelvo: 'ELIGIBLE',
    challenges: [{ strategy: 'DIRECT', status: 'IN_PROGRESS', type: 'PERCENTAGE_DISCOUNT' }],
  },
  lucia: {
    ...identity(3, 'Lucía', '', 'Cárdenas', 'Muñoz'),
    about: 'No tiene contraseña: entra con un código',
    password: null,
    purchaseRoad: 'NOWHERE',
    zelvo: 'GRANTED',
  },
  mateo: {
    ...identity(4, 'Mateo', '', 'Quintero', 'Díaz'),
    about: 'Tiene un crédito preaprobado que no ha usado',
    role: 'PREAPPROVED_USER',
  },
  valentina: {
    ...identity(5, 'Valentina', 'Sofía', 'Rojas', ''),
    about: 'Se registró y no tiene productos; su correo está sin verificar',
    role: 'LEAD',
    isEmailVerified: false,
  },
  andres: {
    ...identity(6, 'Andrés', 'Felipe', 'Castaño', 'Ruiz'),
    about: 'Está bloqueado por intentar muchas contraseñas',
    isBlocked: true,
  },
  paula: {
    ...identity(7, 'Paula', '', 'Bermúdez', 'León'),
    about: 'Su contraseña apareció en una filtración',
    incentives: ['INTRO'],
    zeroPercentOffer: 'refused',
    hasLeakedPassword: true,
  },
  diego: {
    ...identity(8, 'Diego', 'Alejandro', 'Nieto', 'Peña'),
    about: 'Su celular no está registrado: no le llegan códigos',
    password: null,
    isPhoneRegistered: false,
  },
  camila: {
    ...identity(9, 'Camila', '', 'Torres', 'Güiza'),
    about: 'Su dispositivo seguro queda activo en la segunda consulta',
    incentives: ['INTRO'],
    device: 'second-check',
    season: 'ENDING',
    flags: { ENROLL_SECURE_DEVICE_RELEASE: on },
  },
  jorge: {
    ...identity(10, 'Jorge', 'Iván', 'Salazar', 'Mejía'),
    about: 'Su dispositivo seguro nunca queda activo',
    incentives: ['CUPO', 'ZUVERI'],
    device: 'never',
    season: 'OPEN_END',
    flags: { ENROLL_SECURE_DEVICE_RELEASE: on },
  },
  nora: {
    ...identity(11, 'Nora', '', 'Vélez', 'Arango'),
    about: 'Su teléfono es desconocido para el sistema; tiene el carrito de antes',
    incentives: ['ELEVATE', 'ELEVATE_ZUVERI'],
    device: 'unknown',
    flags: { ENROLL_SECURE_DEVICE_RELEASE: on, CART_STRUCTURE_REWORK: { treatment: 'off', config: null } },
  },
  felipe: {
    ...identity(12, 'Felipe', '', 'Zapata', 'Correa'),
    about: 'Su sesión se renueva cada pocos segundos',
    accessTokenSeconds: 90,
    productTokenSeconds: 30,
  },
  hugo: {
    ...identity(13, 'Hugo', 'Alberto', 'Parra', 'Gil'),
    about: 'Renueva la sesión sin recibir otro “refresh token”',
    accessTokenSeconds: 90,
    productTokenSeconds: 30,
    refresh: 'keeps',
  },
  ines: {
    ...identity(14, 'Inés', '', 'Londoño', 'Serna'),
    about: 'No puede renovar la sesión: sale sola a los pocos segundos',
    accessTokenSeconds: 90,
    productTokenSeconds: 30,
    refresh: 'refused',
  },
  pedro: {
    ...identity(15, 'Pedro', 'Pablo', 'Acosta', 'Rincón'),
    about: 'Su sesión se cierra tras un minuto sin tocar la app',
    flags: {
      SECURE_SESSION_RELEASE: on,
      SECURE_SESSION_IDLE_TIMEOUT_MINUTES_OPERATIONAL: { treatment: 'on', config: { idleTimeoutMinutes: 1 } },
    },
  },
}

/** Number 1 has the national id 1000000001 and the phone 3000000001. */
function identity(
  number: number,
  firstName: string,
  middleNames: string,
  firstLastName: string,
  secondLastName: string,
) {
  // Padding to nine digits makes both numbers ten digits long, whatever the count of people: 10
  // becomes 000000010, hence 1000000010 and 3000000010. `padStart` never shortens, so a number of
  // more than nine digits would give longer ones.
  const digits = String(number).padStart(9, '0')
  // NFD splits an accented letter into its base letter and a combining mark, and the replacement
  // then drops the mark: "Inés" gives "Ines". Without the split the whole letter would go, leaving
  // "Ins". The address rests on the first name only, so two people with the same first name would
  // share it.
  const address = firstName.normalize('NFD').replace(/[^A-Za-z]/g, '')
  return {
    nationalId: `1${digits}`,
    phone: `3${digits}`,
    email: `${address.toLowerCase()}@correo.test`,
    firstName,
    middleNames,
    firstLastName,
    secondLastName,
  }
}
