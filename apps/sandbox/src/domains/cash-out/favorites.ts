/*
 * Keeps the people somebody sends money to, with one or more accounts each, and lets them be
 * added, extended and removed. New accounts pass through readAccount, which refuses a number
 * already saved and finds the holder in a way that depends on the method. The list lives in the
 * person's state and is changed in place, and lookups by id see the caller's own favourites only.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Person } from '../../core/domain.ts'
import { badInput, notFound } from '../../core/errors.ts'
import { allPeople } from '../../core/people.ts'
import { fullName } from '../../core/person.ts'
import { resolveKey } from '../bre-b/holders.ts'
import { accountOf } from '../deposits/ledger.ts'
import { banks } from '../deposits-transfers/banks.ts'

type Method = 'ACH' | 'BRE_B' | 'INTERNAL'
type Account = { id: string; number: string; type: string; method: Method; bankCode: string }
type Favorite = { id: string; nickname: string; name: string; documentNumber: string; accounts: Account[] }

/**
 * Accounts saved by BRE_B or INTERNAL give no type and so count as SAVINGS; INTERNAL ones take the
 * default bank code as well.
 */
const savings = (method: Method, number: string, bankCode = '1900', type = 'SAVINGS'): Account => ({
  id: randomUUID(),
  number,
  type,
  method,
  bankCode,
})

const favorite = (nickname: string, name: string, documentNumber: string, ...accounts: Account[]): Favorite => ({
  id: randomUUID(),
  nickname,
  name,
  documentNumber,
  accounts,
})

/** Whom somebody sends money to again and again. */
export const favoritesState = ({ like }: Person): { favorites: Favorite[] } => ({
  favorites: ['sofia', 'carlos'].includes(like)
    ? [
        favorite('Mamá', 'Beatriz Duque Londoño', '43512876', savings('ACH', '5128764410', '1901')),
        favorite('Cami', 'Camila Torres Gómez', '43512870', savings('BRE_B', '@camitorres', '1903')),
        favorite(
          'Don Hernán, arriendo',
          'Inmobiliaria El Roble',
          '900412776',
          savings('ACH', '4127764410', '1902', 'CHECKING'),
        ),
        favorite('Abril', 'Abril Salgado Peña', '1000000099', savings('INTERNAL', '43000000099')),
        favorite(
          'Nata',
          'Natalia Pineda Cruz',
          '1020448213',
          savings('ACH', '3004482130', '1904', 'ELECTRONIC_DEPOSIT'),
          savings('ACH', '4482134410', '1901'),
        ),
        favorite('Abuela Rosa', 'Rosa Londoño', '21887718', savings('ACH', '2188771800', '1903')),
      ]
    : [],
})

/**
 * The functions below push to and splice this very array, so it has to be the one kept in the
 * state, not a copy.
 */
const favoritesOf = ({ person, stateOf }: Context) => stateOf(favoritesState, person).favorites

/**
 * Compares the number alone, without method or bank, over all accounts of all the caller's
 * favourites.
 */
export const isFavorite = (number: string, context: Context) =>
  favoritesOf(context).some(({ accounts }) => accounts.some((account) => account.number === number))

export const favoriteWith = (number: string, context: Context) =>
  favoritesOf(context).find(({ accounts }) => accounts.some((account) => account.number === number))

/**
 * What has to be filled in depends on the method: ACH needs bank, type and clientName, while the
 * other two go by the number alone.
 */
type AccountInput = {
  bank?: { id: string } | null
  method: Method
  number: string
  type?: string | null
  clientName?: string | null
}

/** The account to save, and who holds it, as far as the company itself knows. */
function readAccount({ bank, method, number, type, clientName }: AccountInput, context: Context) {
  // Stands before the lookups and covers both ways of adding, so a number can't be saved twice,
  // not even under different favourites.
  if (isFavorite(number, context)) throw badInput('This account is a favourite already')
  if (method === 'ACH') {
    // The id of the bank is its ACH code here. A missing bank matches none and is refused as
    // unknown.
    if (!banks.some(({ achCode }) => achCode === bank?.id)) throw notFound('There is no such bank')
    if (!clientName || !type) throw badInput('Say whose account it is, and of which kind')
    // No document number comes back, as nothing here can look up the holder at another bank.
    return { account: savings(method, number, bank?.id, type), name: clientName }
  }
  if (method === 'BRE_B') {
    // The holder's name and document come from the key, and a clientName that was sent along is
    // ignored.
    const found = resolveKey(number, context)
    if (!found) throw notFound('The key belongs to nobody')
    const { accountHolderName: name, documentNumber, bankCode } = found.account
    return { account: savings(method, number, bankCode), name, documentNumber }
  }
  const { stateOf } = context
  // What is left is INTERNAL: the accounts of all people in the sandbox are searched, not just the
  // caller's.
  const owner = allPeople().find((person) => accountOf({ person, stateOf })?.accountNumber === number)
  if (!owner) throw notFound('There is no such account')
  return { account: savings(method, number), name: fullName(owner), documentNumber: owner.nationalId }
}

type NewFavorite = { accounts: AccountInput; nickname: string; documentNumber?: string | null }

export function addFavorite(input: NewFavorite, context: Context) {
  // The document number from the input counts only when readAccount found none, as with ACH. For a
  // key or an internal account the known holder wins.
  const { account, name, documentNumber = input.documentNumber ?? '' } = readAccount(input.accounts, context)
  const nickname = input.nickname.trim()
  // Measured after trimming, so a nickname of spaces alone is refused.
  if (!nickname || nickname.length > 30) throw badInput('A nickname has 1 to 30 letters')
  favoritesOf(context).push(favorite(nickname, name, documentNumber, account))
}

export function ownFavorite(id: string, context: Context) {
  const found = favoritesOf(context).find((known) => known.id === id)
  if (!found) throw notFound('There is no such favourite')
  return found
}

export function addAccount({ favoriteId, account }: { favoriteId: string; account: AccountInput }, context: Context) {
  // The favourite is looked up first, so an unknown id is reported before anything wrong with the
  // account. The holder's name that readAccount finds is dropped, and the favourite keeps its own.
  ownFavorite(favoriteId, context).accounts.push(readAccount(account, context).account)
}

export function removeFavorite(id: string, context: Context) {
  const favorites = favoritesOf(context)
  // ownFavorite throws for an unknown id, so indexOf can't give -1 here, with which splice would
  // take out the last favourite instead.
  favorites.splice(favorites.indexOf(ownFavorite(id, context)), 1)
}

/** Without its last account a favourite is nobody to send to. */
export function removeAccount({ favoriteId, accountId }: { favoriteId: string; accountId: string }, context: Context) {
  const found = ownFavorite(favoriteId, context)
  // Nata has two accounts and stays after losing one; Mamá has a single one and goes with it. An
  // accountId that isn't there changes nothing.
  found.accounts = found.accounts.filter(({ id }) => id !== accountId)
  if (found.accounts.length === 0) removeFavorite(favoriteId, context)
}
