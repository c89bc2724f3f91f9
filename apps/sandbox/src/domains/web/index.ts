import { html } from 'hono/html'
import type { Domain } from '../../core/domain.ts'
import { page } from '../../core/page.ts'
import { pdf } from '../lending/statements.ts'

/** Pages that the app opens, by the path of its settings. Their true texts belong to the company's web site. */
const pages: Record<string, string> = {
  '/web/tyc-0-interes': 'Términos y condiciones de 0 % de interés',
  '/web/terminos-de-pago': 'Términos de la pasarela de pagos',
  '/web/pago-pse': 'Ya puedes volver a Kuvo',
  '/web/*': 'Página de Kuvo',
  '/applications': 'Solicitud de crédito',
  '/preapproval/': 'Preaprobado',
  '/products/*': 'Productos',
  '/app-store/*': 'Kuvo en la tienda de apps',
}

/** Pages of a public site, with the site's own header and footer: the app shows most of them without. */
const sitePages: Record<string, string> = {
  '/web/tyc-kuvocupo': 'Términos y condiciones del cupo',
  '/web/pa': 'Autorización de datos personales',
  '/web/pp': 'Política de privacidad',
  '/web/pa-cuenta': 'Autorización de datos personales de la cuenta',
  '/web/pp-cuenta': 'Política de privacidad de la cuenta',
  '/web/preguntas-frecuentes': 'Preguntas frecuentes',
  '/web/reglamento-cuenta': 'Reglamento de la cuenta de ahorros',
  '/web/valor-total-unificado': 'Valor total unificado de la cuenta de ahorros',
  '/web/sic': 'La autoridad del consumidor',
  '/web/superintendencia': 'La autoridad financiera',
}

const siteFrame = {
  header: html`<nav class="header weak">El encabezado del sitio</nav>`,
  footer: html`<footer class="footer weak"><p>El pie del sitio</p></footer>`,
}

export default {
  routes: (app) => {
    // The first route that fits an address answers it, and "/web/*" fits all.
    app.get('/web/no-carga', (context) => context.body(null, 503))
    app.get('/web/enlaces', (context) =>
      context.html(
        page(
          'Enlaces',
          html`<p><a href="/web/pp">Otra página de aquí</a></p>
            <p><a href="https://example.com/">Una página de otro sitio</a></p>
            <p><a href="zurezova://screenName=HOME">Una pantalla de la app</a></p>`,
        ),
      ),
    )

    app.get('/web/pep.pdf', (context) =>
      context.body(new Uint8Array(pdf(['Personas expuestas políticamente'])), 200, {
        'content-type': 'application/pdf',
      }),
    )

    for (const [path, title] of Object.entries(sitePages)) {
      const content = html`<p>Esta página existe solo en el ambiente de pruebas.</p>
        <p><a href="/web/pp">Otra página de aquí</a></p>
        <p><a href="https://example.com/">Una página de otro sitio</a></p>`
      app.get(path, (context) => context.html(page(title, content, siteFrame)))
    }

    for (const [path, title] of Object.entries(pages)) {
      app.get(path, (context) =>
        context.html(page(title, html`<p>Esta página existe solo en el ambiente de pruebas.</p>`)),
      )
    }

    // The Android store tells the newest version only inside its page.
    app.get('/store/apps/details', (context) =>
      context.html(page('Kuvo en la tienda de apps', html`<p>Versión <span>[[["1.0.0"]]]</span></p>`)),
    )

    app.get('/ip', (context) => context.text('127.0.0.1'))
  },
} satisfies Domain
