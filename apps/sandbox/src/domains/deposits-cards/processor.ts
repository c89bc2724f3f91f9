import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import { html } from 'hono/html'
import { page } from '../../core/page.ts'
import { fullName } from '../../core/person.ts'
import type { Owner } from '../deposits/ledger.ts'
import { type Card, change, lastFourOf } from './cards.ts'

type Operation = 'ACTIVATE_DEBIT_CARD' | 'CHANGE_DEBIT_CARD_PIN' | 'VIEW_DEBIT_CARD_DETAILS' | 'VIEW_DEBIT_CARD_PIN'

type Visit = { owner: Owner; card: Card; operation: Operation; endsAt: number; isOpen: boolean }

const VISIT_MS = 5 * 60_000
const visits = new Map<string, Visit>()

/** A page's address is as secret as what it shows: it opens once, and for some minutes. The processor has its own host. */
export function openVisit(owner: Owner, card: Card, operation: Operation, host: string | null) {
  const id = randomUUID()
  visits.set(id, { owner, card, operation, endsAt: Date.now() + VISIT_MS, isOpen: false })
  return `http://${host?.replace('127.0.0.1', 'localhost')}/card-processor/${id}`
}

function running(id: string) {
  const visit = visits.get(id)
  return visit && Date.now() < visit.endsAt ? visit : undefined
}

const link = (screen: string) => `zurezova://screenName=FEATURE_MODULE_DEPOSITS_${screen}`

/** What ends with a link back into the app sends it by itself, as a press on it would. */
const form = (fields: ReturnType<typeof html>, button: string, back: string) => html`
  <form>
    ${fields}
    <p class="fault" role="alert"></p>
    <button>${button}</button>
  </form>
  <a hidden href="${back}">Volver a Kuvo</a>
  <script>
    document.querySelector('form').addEventListener('submit', async (event) => {
      event.preventDefault()
      const body = JSON.stringify(Object.fromEntries(new FormData(event.target)))
      const answer = await fetch(location.pathname, { method: 'POST', body })
      const { fault } = await answer.json()
      document.querySelector('.fault').textContent = fault ?? ''
      if (!fault) document.querySelector('a').click()
    })
  </script>
`

const field = (name: string, label: string) => html`
  <label>${label}<input name="${name}" inputmode="numeric" maxlength="4" autocomplete="off" required /></label>
`

const pages: Record<Operation, (visit: Visit) => ReturnType<typeof html>> = {
  VIEW_DEBIT_CARD_DETAILS: ({ card, owner }) => html`
    <p id="pan">${card.number.replace(/(\d{4})(?=\d)/g, '$1 ')}</p>
    <p id="expiration-date">Exp: 09/30</p>
    <p id="security-code">CVC: ${card.providerCardId.replace(/\D/g, '').slice(0, 3).padEnd(3, '7')}</p>
    <p id="cvv-expiration-time">Expira en: 05:00</p>
    <p id="name">${fullName(owner.person)}</p>
  `,
  VIEW_DEBIT_CARD_PIN: ({ card }) => html`<p class="code">${card.pin}</p>`,
  CHANGE_DEBIT_CARD_PIN: () =>
    form(
      html`${field('pin', 'Clave nueva')} ${field('again', 'Escríbela otra vez')}`,
      'Cambiar la clave',
      link('CARD_DETAILS'),
    ),
  ACTIVATE_DEBIT_CARD: () =>
    form(
      field('lastFour', 'Últimos 4 números de tu tarjeta'),
      'Activar la tarjeta',
      link('PHYSICAL_CARD_ACTIVATION_LOADING'),
    ),
}

const titles: Record<Operation, string> = {
  VIEW_DEBIT_CARD_DETAILS: 'Datos de la tarjeta',
  VIEW_DEBIT_CARD_PIN: 'Clave de la tarjeta',
  CHANGE_DEBIT_CARD_PIN: 'Clave nueva',
  ACTIVATE_DEBIT_CARD: 'Activación',
}

/** Plays the card processor's pages, which the app shows and can't read. */
export function processorPages(app: Hono) {
  app.get('/card-processor/:id', (context) => {
    const visit = running(context.req.param('id'))
    if (!visit || visit.isOpen) {
      return context.html(page('Esta página ya no está', html`<p>Pide otra en la app.</p>`), 410)
    }
    visit.isOpen = true
    return context.html(page(titles[visit.operation], pages[visit.operation](visit)), 200, {
      'cache-control': 'no-store',
    })
  })

  app.post('/card-processor/:id', async (context) => {
    const visit = running(context.req.param('id'))
    if (!visit) return context.json({ fault: 'Esta página ya no está. Pide otra en la app.' })
    const { pin, again, lastFour } = await context.req.json<Record<string, string>>()
    if (visit.operation === 'CHANGE_DEBIT_CARD_PIN') {
      if (!pin || !/^\d{4}$/.test(pin)) return context.json({ fault: 'La clave tiene 4 números.' })
      if (pin !== again) return context.json({ fault: 'Las dos claves no son iguales.' })
      visit.card.pin = pin
    } else if (visit.operation === 'ACTIVATE_DEBIT_CARD') {
      if (lastFour !== lastFourOf(visit.card)) return context.json({ fault: 'Esos no son los números de tu tarjeta.' })
      change(visit.owner, visit.card, 'ACTIVE')
    }
    return context.json({})
  })
}
