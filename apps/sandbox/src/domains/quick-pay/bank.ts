import type { Context, Hono } from 'hono'
import { html, raw } from 'hono/html'
import { notFound } from '../../core/errors.ts'
import { page } from '../../core/page.ts'
import { type Application, type PurchaseProcess, settle } from './road.ts'

/** A bank has another host than we have. */
export const bankHostOf = (host: string | null | undefined) => `http://${host?.replace('127.0.0.1', 'localhost')}`

const payments = new Map<string, { process: PurchaseProcess; application: Application }>()

/** From now on the bank and whoever holds the payment's token know of it. */
export const openPayment = (process: PurchaseProcess, application: Application) =>
  payments.set(application.id, { process, application })

export const paymentWith = (applicationId: string) => payments.get(applicationId)

/** What the person does at the bank, and what comes of it. Each is a request of the page, as at a real bank. */
const doings = {
  authorizations: { label: 'Aprobar el pago', status: 'APPROVED' },
  declinations: { label: 'El banco lo rechaza', status: 'DECLINED' },
  rejections: { label: 'PSE no lo acepta', status: 'REJECTED' },
  abandonments: { label: 'Cancelar', status: 'ABANDONED' },
  silences: { label: 'Salir sin respuesta', status: undefined },
}

/** Plays the bank's pages. They end on one of our own, which says nothing of how it went. */
export function bankPages(app: Hono) {
  app.get('/pse/applications/:id', (context) => {
    const { process, application } = find(context)
    const summary = `${process.facts.host.replace('//localhost:', '//127.0.0.1:')}/web/bnpn-summary-co`
    const isOpen = application.status === 'PENDING'
    return context.html(
      page(
        'Banco de prueba',
        html`<p class="weak">${isOpen ? 'Elige cómo termina el pago.' : 'Este pago ya terminó.'}</p>
          ${Object.entries(isOpen ? doings : { silences: { label: 'Volver a Kuvo' } }).map(
            ([doing, { label }]) => html`<p><button data-doing="${doing}">${label}</button></p>`,
          )}
          <script>
            addEventListener('click', async ({ target }) => {
              const { doing } = target.dataset
              if (!doing) return
              await fetch(location.pathname + '/' + doing, { method: 'POST' })
              location.href = '${raw(summary)}'
            })
          </script>`,
      ),
    )
  })

  app.post('/pse/applications/:id/:doing', (context) => {
    const { process, application } = find(context)
    const doing = context.req.param('doing')
    const status = Object.hasOwn(doings, doing) ? doings[doing as keyof typeof doings].status : undefined
    if (status) settle(process, application, status)
    return context.json({})
  })
}

function find({ req }: Context) {
  const payment = paymentWith(req.param('id') ?? '')
  if (!payment) throw notFound('There is no such payment')
  return payment
}
