/*
 * Serves a page of four codes, each drawn and as text: one to pay, one that is over from the
 * start, one of another network and a mere link. Only the first two become charges, anew at each
 * request. The tests pick the texts by their place, so a new entry belongs at the end.
 */
import type { Hono } from 'hono'
import { html } from 'hono/html'
import { toQR } from 'toqr'
import { money } from '../../core/money.ts'
import { page } from '../../core/page.ts'
import { encodeQr } from '../bre-b/qr.ts'
import { chargeAtTill } from './codes.ts'

const PRICE = 48_900

/** Codes to scan, or to paste where there is no camera. Each visit asks for another payment. */
export function tillPage(app: Hono) {
  app.get('/till', (context) => {
    const codes = [
      [`Pagar ${money(PRICE).formatted.default}`, chargeAtTill({ store: 'fogon-amigo', amount: PRICE })],
      ['Vencido', chargeAtTill({ store: 'fogon-amigo', amount: PRICE, minutes: -1 })],
      ['De otra red', encodeQr({ key: '3001234567', amount: PRICE })],
      ['No es de pago', 'https://fogon-amigo.example/carta'],
    ] as const
    return context.html(
      page(
        'Caja con código QR',
        html`<p class="weak">Escanéalos desde el inicio de quien tiene ahorros. En el navegador se pega el texto.</p>
          ${codes.map(
            ([name, text]) =>
              html`<div class="card">
                <h2 style="margin-top: 0">${name}</h2>
                ${drawingOf(text)}
                <label>Texto del código<input readonly aria-label="${name}" value="${text}" /></label>
                <button class="quiet" onclick="navigator.clipboard.writeText(this.parentNode.querySelector('input').value)">
                  Copiar el texto
                </button>
              </div>`,
          )}`,
      ),
    )
  })
}

/** With the light edge that cameras need around it. */
function drawingOf(text: string) {
  const dots = toQR(text)
  const side = Math.sqrt(dots.length)
  // The dots lie row by row in one flat array. With 21 to a side, dot 45 is in column 45 % 21 = 3
  // of row floor(45 / 21) = 2, and becomes a unit square there.
  const path = [...dots].flatMap((dot, at) => (dot ? [`M${at % side} ${Math.floor(at / side)}h1v1h-1z`] : [])).join('')
  // Four dots of margin on either side: 21 dots need a box of 29 that starts at -4.
  return html`<svg role="img" aria-label="Código QR" width="240" viewBox="-4 -4 ${side + 8} ${side + 8}" shape-rendering="crispEdges">
    <path d="M-4-4h${side + 8}v${side + 8}h-${side + 8}z" fill="#fff" />
    <path d="${path}" />
  </svg>`
}
