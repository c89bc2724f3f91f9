import { randomUUID } from 'node:crypto'
import { decodeJwt, errors, exportJWK, generateKeyPair, type JWTPayload, jwtVerify, SignJWT } from 'jose'
import { findPerson } from './people.ts'
import { fullName, type Person } from './person.ts'

const keyId = randomUUID()
const { publicKey, privateKey } = await generateKeyPair('RS256')

export const publicKeys = {
  keys: [{ ...(await exportJWK(publicKey)), kid: keyId, alg: 'RS256', use: 'sig' }],
}

const PRODUCT_AUDIENCE = 'kuvo'
const SHOP_AUDIENCE = 'shop'
const SUBJECT = /^auth0\|/

/** The identity provider's token, which only the exchange and the login accept. */
export const signAccessToken = (person: Person, claims: { iss: string; aud: string; azp: string; scope: string }) =>
  sign({ ...claims, sub: `auth0|${person.id}` }, person.accessTokenSeconds)

/** The bearer of every other request. */
export const signProductToken = (person: Person) =>
  sign(
    {
      sub: person.id,
      aud: PRODUCT_AUDIENCE,
      role: person.role,
      firstName: person.firstName,
      phoneNumber: `+57${person.phone}`,
      email: person.email,
    },
    person.productTokenSeconds,
  )

/** For the shop's cart alone. It holds the name as people write it, with its accents. */
export const signShopToken = (person: Person) =>
  sign({ sub: person.id, aud: SHOP_AUDIENCE, name: fullName(person) }, person.shopTokenSeconds)

export function sign(claims: JWTPayload, seconds: number) {
  const now = Date.now() / 1000
  return new SignJWT({ ...claims, jti: randomUUID(), iat: now, exp: Math.floor(now) + seconds })
    .setProtectedHeader({ alg: 'RS256', typ: 'JWT', kid: keyId })
    .sign(privateKey)
}

const expiredAt = new WeakMap<Person, number>()

/** From now on the tokens that a person holds are refused as expired, whatever they say themselves. */
export const expireProductTokens = (person: Person) => expiredAt.set(person, Date.now() / 1000)

export type Verified = { person: Person } | { failure: 'expired' | 'invalid' }

export const verifyAccessToken = (token: string) => verify(token, (payload) => payload.azp !== undefined)

export const verifyProductToken = (token: string) => verify(token, (payload) => payload.aud === PRODUCT_AUDIENCE)

export const verifyShopToken = (token: string) => verify(token, (payload) => payload.aud === SHOP_AUDIENCE)

async function verify(token: string, isRightKind: (payload: JWTPayload) => boolean): Promise<Verified> {
  try {
    const { payload } = await jwtVerify(token, publicKey)
    const person = findPerson(payload.sub?.replace(SUBJECT, ''))
    if (!person || !isRightKind(payload)) return { failure: 'invalid' }
    if (payload.aud === PRODUCT_AUDIENCE && Number(payload.iat) <= (expiredAt.get(person) ?? 0)) {
      return { failure: 'expired' }
    }
    return { person }
  } catch (error) {
    return { failure: error instanceof errors.JWTExpired ? 'expired' : 'invalid' }
  }
}

/** Whom a token speaks of, without asking whether it is still good. */
export function subjectOf(token: string): string | undefined {
  try {
    return decodeJwt(token).sub?.replace(SUBJECT, '')
  } catch {
    return undefined
  }
}
