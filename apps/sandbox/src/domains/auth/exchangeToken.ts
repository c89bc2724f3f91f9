import type { Hono } from 'hono'
import { setCookie } from 'hono/cookie'
import { settings } from '../../core/settings.ts'
import { signProductToken, verifyAccessToken } from '../../core/tokens.ts'

/** The identity-management service: the identity provider's token for the product's. */
export function exchangeToken(app: Hono) {
  app.post('/identity-management/login', async (context) => {
    if (context.req.header('x-kuvo-gateway-hash') !== settings.gatewayHash) {
      return context.json({ message: 'Forbidden: "x-kuvo-gateway-hash" is missing or wrong' }, 403)
    }
    const verified = await verifyAccessToken(context.req.header('authorization')?.replace(/^Bearer /, '') ?? '')
    if (!('person' in verified)) return context.json({ message: 'Unauthorized' }, 401)

    const { person } = verified
    const attributes = 'Path=/; HttpOnly; SameSite=Lax'
    if (person.exchange === 'without-token') {
      return context.json({ userId: person.id, role: person.role, kuvoTokenHeader: attributes })
    }
    const token = await signProductToken(person)
    // An app that sends its cookies along keeps this one, though it has no use for it.
    setCookie(context, 'kuvoauth', token, { httpOnly: true, sameSite: 'Lax' })
    return context.json({
      userId: person.id,
      role: person.role,
      kuvoTokenHeader: `Max-Age=86400; kuvoauth=${token}; ${attributes}`,
    })
  })
}
