import type { Hono } from 'hono'
import { html } from 'hono/html'
import { notFound } from '../../core/errors.ts'
import { money } from '../../core/money.ts'
import { page } from '../../core/page.ts'
import { findPerson } from '../../core/people.ts'
import { stateOf } from '../../core/state.ts'
import { enterInBooks, findByReference, repaymentState, settle } from './state.ts'

const gone = () => page('No encontramos este cobro', html`<p>Puede que la persona haya empezado de nuevo.</p>`)

const states = { PENDING: 'Sin responder', APPROVED: 'Pagado', ERROR: 'Rechazado' }

const choices = (...buttons: [action: string, label: string][]) =>
  html`<form method="post">
    ${buttons.map(([action, label], index) => html`<p><button name="action" value="${action}" class="${index ? 'quiet' : ''}">${label}</button></p>`)}
  </form>`

/** Where people pay outside the app: at their bank, in a shop, and on the phone with their wallet. */
export function counters(app: Hono) {
  app.post('/people/:who/books', (context) => {
    const person = findPerson(context.req.param('who'))
    if (!person) throw notFound('There is no such person')
    const late = stateOf(repaymentState, person).unbooked.splice(0)
    for (const transaction of late) enterInBooks(person, stateOf, transaction)
    return context.json({ entered: late.length })
  })

  app.get('/pse/:reference', (context) => {
    const transaction = findByReference(stateOf, context.req.param('reference'))?.transaction
    if (!transaction) return context.html(gone(), 404)
    return context.html(
      page(
        'Tu banco',
        html`<p>Kuvo te cobra <strong>${money(transaction.amount).formatted.full}</strong></p>
          ${choices(['pay', 'Pagar'], ['refuse', 'Rechazar el pago'], ['close', 'Volver sin pagar'])}`,
      ),
    )
  })

  app.post('/pse/:reference', async (context) => {
    const found = findByReference(stateOf, context.req.param('reference'))
    if (!found?.transaction?.redirectUrl) return context.html(gone(), 404)
    const { action } = await context.req.parseBody()
    if (action !== 'close') settle(found.person, stateOf, found.transaction, action === 'pay')
    return context.redirect(found.transaction.redirectUrl, 303)
  })

  for (const [path, title] of [
    ['/shop/:reference', 'Caja de la tienda'],
    ['/nequi/:reference', 'El celular con Nequi'],
  ] as const) {
    app.get(path, (context) => {
      const found = findByReference(stateOf, context.req.param('reference'))
      if (!found) return context.html(gone(), 404)
      const { transaction, wallet } = found
      const isOpen = (transaction ?? wallet)?.status === 'PENDING'
      return context.html(
        page(
          title,
          transaction
            ? html`<p>${money(transaction.amount).formatted.full} para Kuvo</p>
                ${isOpen ? choices(['pay', 'Pagar'], ['refuse', 'Rechazar']) : html`<p>${states[transaction.status]}</p>`}`
            : html`<p>Kuvo quiere conectarse con esta cuenta.</p>
                ${isOpen ? choices(['pay', 'Aceptar'], ['refuse', 'Rechazar']) : html`<p>Ya respondiste.</p>`}`,
        ),
      )
    })

    app.post(path, async (context) => {
      const found = findByReference(stateOf, context.req.param('reference'))
      if (!found) return context.html(gone(), 404)
      const { action } = await context.req.parseBody()
      const { person, transaction, wallet } = found
      if (transaction) settle(person, stateOf, transaction, action === 'pay')
      else if (wallet?.status === 'PENDING') wallet.status = action === 'pay' ? 'AVAILABLE' : 'DECLINED'
      return context.redirect(context.req.path, 303)
    })
  }
}
