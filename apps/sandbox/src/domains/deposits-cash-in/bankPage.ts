import type { Hono } from 'hono'
import { html } from 'hono/html'
import { money } from '../../core/money.ts'
import { page } from '../../core/page.ts'
import { stateOf } from '../../core/state.ts'
import { answerDeposit, findDeposit } from './deposits.ts'

/** Where people say yes or no to the money that leaves their bank. */
export function bankPage(app: Hono) {
  app.get('/pse-deposits/:id', (context) => {
    const { deposit } = findDeposit(context.req.param('id'), stateOf) ?? {}
    if (!deposit)
      return context.html(page('No encontramos este pago', html`<p>Vuelve a Kuvo y empieza otra vez.</p>`), 404)
    const { bank, movement, isAnswered } = deposit
    if (isAnswered) return context.html(page(bank.name, html`<p>Ya respondiste este pago. Puedes volver a Kuvo.</p>`))
    return context.html(
      page(
        bank.name,
        html`<p>Vas a pasar <strong>${money(movement.amount).formatted.full}</strong> a tus ahorros en Kuvo</p>
          <form method="post">
            <p><button name="action" value="pay">Aprobar</button></p>
            <p><button name="action" value="refuse" class="quiet">Rechazar</button></p>
            <p><button name="action" value="close" class="quiet">Volver sin aprobar</button></p>
          </form>`,
      ),
    )
  })

  app.post('/pse-deposits/:id', async (context) => {
    const found = findDeposit(context.req.param('id'), stateOf)
    if (!found) return context.notFound()
    const { person, deposit } = found
    const { action } = await context.req.parseBody()
    if (action !== 'close') answerDeposit(person, deposit, action === 'pay')
    return context.redirect(deposit.bank.keepsPeople ? context.req.path : deposit.redirectUrl, 303)
  })
}
