import { randomBytes } from 'node:crypto'
import type { Hono } from 'hono'
import { html } from 'hono/html'
import { isStrongPassword } from '../../core/encryption.ts'
import { sendMessage } from '../../core/inbox.ts'
import { page } from '../../core/page.ts'
import type { Person } from '../../core/person.ts'

const VALID_MS = 30 * 60_000
const links = new Map<string, { person: Person; until: number }>()

export function sendPasswordReset(person: Person) {
  const token = randomBytes(24).toString('base64url')
  links.set(token, { person, until: Date.now() + VALID_MS })
  sendMessage({
    to: person.phone,
    channel: 'whatsapp',
    text: `Hola, ${person.firstName}. Crea tu nueva contraseña con este enlace. Sirve por 30 minutos.`,
    link: `/reset-password/${token}`,
  })
}

/** The page behind the link. A new password also ends a block. */
export function passwordReset(app: Hono) {
  app.get('/reset-password/:token', (context) =>
    context.html(isWaiting(context.req.param('token')) ? form() : expired(), 200),
  )

  app.post('/reset-password/:token', async (context) => {
    const token = context.req.param('token')
    if (!isWaiting(token)) return context.html(expired(), 410)
    const { password, confirmation } = await context.req.parseBody()
    if (password !== confirmation) return context.html(form('Las dos contraseñas no son iguales.'), 422)
    if (!isStrongPassword(String(password))) {
      const rule = 'Usa de 8 a 40 caracteres, sin espacios, con mayúscula, minúscula, número y símbolo.'
      return context.html(form(rule), 422)
    }
    const person = links.get(token)?.person as Person
    links.delete(token)
    Object.assign(person, { password: String(password), isBlocked: false, hasLeakedPassword: false })
    return context.html(page('Tu contraseña cambió', html`<p>Ya puedes volver a la app y entrar con ella.</p>`))
  })
}

const isWaiting = (token: string) => (links.get(token)?.until ?? 0) > Date.now()

const expired = () =>
  page('Este enlace ya no sirve', html`<p>Pide otro desde la app, en “¿Olvidaste tu contraseña?”.</p>`)

const form = (fault?: string) =>
  page(
    'Crea tu nueva contraseña',
    html`<form method="post">
      <label>Contraseña nueva<input name="password" type="password" autocomplete="new-password" required /></label>
      <label>Repítela<input name="confirmation" type="password" autocomplete="new-password" required /></label>
      ${fault ? html`<p class="fault" role="alert">${fault}</p>` : ''}
      <button>Guardar contraseña</button>
    </form>`,
  )
