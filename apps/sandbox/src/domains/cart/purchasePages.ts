import type { Hono } from 'hono'
import { html } from 'hono/html'
import { money } from '../../core/money.ts'
import { page } from '../../core/page.ts'
import { begunPurchase, completePurchase } from './begun.ts'

const ends: Record<string, [title: string, text: string]> = {
  approved: ['Compra aprobada', 'Ya puedes volver a Kuvo.'],
  declined: ['Pago rechazado', 'No se hizo ningún cobro.'],
  expired: ['La compra venció', 'Pasó demasiado tiempo. No se hizo ningún cobro.'],
}

/** The web pages on which some purchases go on. */
export function purchasePages(app: Hono) {
  app.get('/compras/:id/broken', (context) => context.body(null, 503))

  app.get('/compras/:id/:end', (context) => {
    const { id, end } = context.req.param()
    const purchase = begunPurchase(id)
    const words = ends[purchase?.isReplaced ? 'expired' : end]
    if (!words || !purchase) return context.notFound()
    if (end === 'approved') completePurchase(id)
    return context.html(page(words[0], html`<p>${words[1]}</p>`))
  })

  app.get('/compras/:id', (context) => {
    const { id } = context.req.param()
    const purchase = begunPurchase(id)
    if (!purchase) return context.notFound()
    return context.html(
      page(
        `Paga ${money(purchase.total).formatted.full}`,
        html`<p><a href="/compras/${id}/approved">Aprobar el pago</a></p>
          <p><a href="/compras/${id}/declined">Rechazar el pago</a></p>
          <p><a href="/compras/${id}/expired">Dejar vencer la compra</a></p>
          <p><a href="/compras/${id}/broken">Dañar la página</a></p>`,
      ),
    )
  })
}
