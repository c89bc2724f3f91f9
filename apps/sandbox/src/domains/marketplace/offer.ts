/** What the marketplace promises to whoever isn't a client yet, and how screens word the incentives. */
export const offer = {
  zeroPercentOffer: {
    isEligible: true,
    eligibilityPath: null,
    minEligibleAmount: 100_000,
    maxEligibleAmount: 2_000_000,
    installments: 3,
  },
  incentives: [
    screen('GENERAL', 'incentives-awareness', 'Estas son tus ventajas al pagar a cuotas'),
    screen('GENERAL', 'incentives-banner', null),
    screen('GENERAL', 'incentives-card', null),
  ],
}

function screen(screenName: string, name: string, description: string | null) {
  const texts = [
    text('CUPO', 'Paga en {{maxInstallment}} cuotas sin intereses', 'shield-check'),
    text('INTRO', 'Tu primera compra en {{maxInstallment}} cuotas sin intereses', 'hand-heart'),
    text('ELEVATE', 'Hasta {{maxInstallment}} cuotas sin intereses por ser cliente Elevate', 'star'),
  ]
  const templates = ['SINGLE', 'MULTI'].map((type) => ({ type, content: texts }))
  return { screenName, components: [{ name, description, templates }] }
}

function text(type: string, title: string, icon: string) {
  return {
    type,
    title,
    icon,
    description: 'En compras de <b>{{minAmount}}</b> a <b>{{maxAmount}}</b>.',
    expiration: 'Válido hasta el {{expiresAt}}',
    terms: 'Aplican <a>términos y condiciones</a>.',
    termsLink: 'https://kuvo.example/terminos/cuotas-sin-intereses',
    content: null,
  }
}
