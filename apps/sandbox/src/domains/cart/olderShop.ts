import type { Hono } from 'hono'
import { html } from 'hono/html'
import { money } from '../../core/money.ts'
import { page } from '../../core/page.ts'
import { allPeople } from '../../core/people.ts'
import { stateOf } from '../../core/state.ts'
import { itemOf, priceOf } from '../marketplace/catalogue.ts'
import { cartState } from './state.ts'

/** Carts that were handed over to a shopper without a name. */
const anonymous = new Set<string>()

const ownerOf = (cartId: string) => allPeople().find((person) => stateOf(cartState, person).cart.id === cartId)

/** The pages of the shop as it was before the app had a cart: it lets in nobody whose account has no usable e-mail. */
export function olderShop(app: Hono) {
  app.get('/checkout/', (context) => {
    const cartId = context.req.query('orderFormId') ?? ''
    const owner = ownerOf(cartId)
    if (owner && owner.shopAccount !== 'ACTIVE' && !anonymous.has(cartId)) {
      return context.redirect('/401?vtex-marketplace')
    }
    const lines = owner ? stateOf(cartState, owner).cart.lines : []
    const rows = lines.flatMap(({ itemId, quantity }) => {
      const found = itemOf(itemId)
      return found ? [{ name: found.product.name, quantity, price: money(priceOf(found.product)).formatted.full }] : []
    })
    const list = rows.map(
      ({ name, quantity, price }) =>
        html`<p class="card row"><span>${quantity} × ${name}</span><strong>${price}</strong></p>`,
    )
    return context.html(page('Tu carrito', rows.length > 0 ? html`${list}` : html`<p>No has agregado nada.</p>`))
  })

  app.get('/checkout/changeToAnonymousUser/:cartId?', (context) => {
    anonymous.add(context.req.param('cartId') ?? '')
    return context.redirect('/checkout/')
  })

  app.get('/401', (context) => context.html(page('No puedes entrar', html`<p>La tienda no acepta esta cuenta.</p>`)))
}
