import type { Hono } from 'hono'

/** Stands in for the broadcasts' player: the elements that the app looks for, and a product to press. */
export function livePlayer(app: Hono) {
  app.get('/live-shopping/player-script/prod/nz-ps-index.js', (context) => {
    const { id, account, originOfProducts } = context.req.query()
    if (!id || !account || originOfProducts !== 'platform')
      return context.text('A broadcast has a name and an account', 400)
    const host = context.req.header('host')
    const script = `
      const title = ${JSON.stringify(id)}
      class Player extends HTMLElement {
        connectedCallback() {
          const root = this.attachShadow({ mode: 'open' })
          root.innerHTML = \`<style>
            .stage { position: relative; height: 60vh; display: flex; flex-direction: column; justify-content: flex-end;
              background: linear-gradient(#1c67d8, #141b30); color: #fff; font: 16px/1.5 system-ui, sans-serif }
            .stage > * { margin: 0 16px 24px }
            a { padding: 12px 16px; border-radius: 16px; background: #fff; color: #141b30; text-decoration: none }
            button { align-self: flex-start }
          </style>
          <div class="_playerUi_apeyh_1 stage">
            <h1></h1>
            <button class="_playerVideoMobileFullscreen_1">Pantalla completa</button>
            <a href="http://${host}/products?productId=7012&sellerId=pisada-fina">Tenis para correr Viento</a>
          </div>\`
          root.querySelector('h1').textContent = title
          const stage = root.querySelector('.stage')
          root.querySelector('button').onclick = () => { stage.style.height = '100vh' }
        }
      }
      customElements.define('nz-player', Player)
      document.getElementById('nz-player').append(document.createElement('nz-player'))
    `
    // A page of the app's own has no origin that could be named.
    return context.body(script, 200, { 'content-type': 'text/javascript', 'access-control-allow-origin': '*' })
  })
}
