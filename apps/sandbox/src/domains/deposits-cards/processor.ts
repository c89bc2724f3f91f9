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

/** The same page again says what is wrong. */
const form = (fields: ReturnType<typeof html>, button: string, fault = '') => html`
  <form method="post">
    ${fields}
    <p class="fault" role="alert">${fault}</p>
    <button>${button}</button>
  </form>
`

/** It leads back into the app by itself, as a press on the link would. */
const ending = (screen: string) => html`
  <p><a href="${link(screen)}">Volver a Kuvo</a></p>
  <script>
    addEventListener('load', () => document.querySelector('a').click())
  </script>
`

const field = (name: string, label: string) => html`
  <label>${label}<input name="${name}" inputmode="numeric" maxlength="4" autocomplete="off" required /></label>
`

const pages: Record<Operation, (visit: Visit, fault?: string) => ReturnType<typeof html>> = {
  VIEW_DEBIT_CARD_DETAILS: ({ card, owner }) => html`
    <p id="pan">${card.number.replace(/(\d{4})(?=\d)/g, '$1 ')}</p>
    <p id="expiration-date">Exp: 09/30</p>
    <p id="security-code">CVC: ${card.providerCardId.replace(/\D/g, '').slice(0, 3).padEnd(3, '7')}</p>
    <p id="cvv-expiration-time">Expira en: 05:00</p>
    <p id="name">${fullName(owner.person)}</p>
  `,
  VIEW_DEBIT_CARD_PIN: ({ card }) => html`<p class="code">${card.pin}</p>`,
  CHANGE_DEBIT_CARD_PIN: (_, fault) =>
    form(html`${field('pin', 'Clave nueva')} ${field('again', 'Escríbela otra vez')}`, 'Cambiar la clave', fault),
  ACTIVATE_DEBIT_CARD: (_, fault) =>
    form(field('lastFour', 'Últimos 4 números de tu tarjeta'), 'Activar la tarjeta', fault),
}

const titles: Record<Operation, string> = {
  VIEW_DEBIT_CARD_DETAILS: 'Datos de la tarjeta',
  VIEW_DEBIT_CARD_PIN: 'Clave de la tarjeta',
  CHANGE_DEBIT_CARD_PIN: 'Clave nueva',
  ACTIVATE_DEBIT_CARD: 'Activación',
}

type Answers = Record<string, unknown>

/** What is wrong with an answer; nothing when it has been done. */
const doings: Partial<
  Record<Operation, { screen: string; act: (visit: Visit, answers: Answers) => string | undefined }>
> = {
  CHANGE_DEBIT_CARD_PIN: {
    screen: 'CARD_DETAILS',
    act: ({ card }, { pin, again }) => {
      if (typeof pin !== 'string' || !/^\d{4}$/.test(pin)) return 'La clave tiene 4 números.'
      if (pin !== again) return 'Las dos claves no son iguales.'
      card.pin = pin
    },
  },
  ACTIVATE_DEBIT_CARD: {
    screen: 'PHYSICAL_CARD_ACTIVATION_LOADING',
    act: ({ owner, card }, { lastFour }) => {
      if (lastFour !== lastFourOf(card)) return 'Esos no son los números de tu tarjeta.'
      change(owner, card, 'ACTIVE')
    },
  },
}

const gone = () => page('Esta página ya no está', html`<p>Pide otra en la app.</p>`)
const secretly = { 'cache-control': 'no-store' }

/** Plays the card processor's pages, which the app shows and can't read. */
export function processorPages(app: Hono) {
  app.get('/card-processor/:id', (context) => {
    const visit = running(context.req.param('id'))
    if (!visit || visit.isOpen) return context.html(gone(), 410)
    visit.isOpen = true
    return context.html(page(titles[visit.operation], pages[visit.operation](visit)), 200, secretly)
  })

  app.post('/card-processor/:id', async (context) => {
    const visit = running(context.req.param('id'))
    const doing = visit && doings[visit.operation]
    if (!doing) return context.html(gone(), 410)
    const fault = doing.act(visit, await context.req.parseBody())
    const content = fault ? pages[visit.operation](visit, fault) : ending(doing.screen)
    return context.html(page(titles[visit.operation], content), 200, secretly)
  })
}
