import type { Context } from '../../core/domain.ts'
import { fullName } from '../../core/person.ts'
import { accountOf } from '../deposits/ledger.ts'
import { type Key, keyOwner } from './keys.ts'

type OtherKey = Pick<Key, 'type' | 'value' | 'status'> & { bankCode: string; bankName: string; holder: string }

/** Keys also belong to other banks' clients: an invented few. */
const atOtherBanks: OtherKey[] = [
  {
    type: 'ALPHANUMERIC',
    value: '@camitorres',
    status: 'ACTIVE',
    bankCode: '1903',
    bankName: 'Caja Cafetera',
    holder: 'Camila Torres Gómez',
  },
  {
    type: 'MAIL',
    value: 'bloqueada@correo.test',
    status: 'BLOCKED',
    bankCode: '1902',
    bankName: 'Banco Ribera',
    holder: 'Hernán Roldán Mesa',
  },
]

/** Whose key it is, at whichever bank; nothing for a key that nobody has. */
export function resolveKey(value: string, { stateOf }: Pick<Context, 'stateOf'>) {
  const { person, key } = keyOwner(value, stateOf) ?? {}
  const own = person && accountOf({ person, stateOf })
  if (person && key && own) {
    const account = {
      bankCode: '1900',
      bankName: 'Kuvo',
      accountType: 'SAVINGS',
      accountNumber: own.accountNumber,
      accountHolderName: fullName(person),
      documentType: 'CC',
      documentNumber: person.nationalId,
    }
    return { person, key, account }
  }
  const index = atOtherBanks.findIndex((known) => known.value === value)
  const other = atOtherBanks[index]
  if (!other) return undefined
  const { bankCode, bankName, holder, ...theirs } = other
  const account = {
    bankCode,
    bankName,
    accountType: 'SAVINGS',
    accountNumber: `90300441${index}`,
    accountHolderName: holder,
    documentType: 'CC',
    documentNumber: `4351287${index}`,
  }
  return { key: theirs, account }
}
