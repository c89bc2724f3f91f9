import { Envs } from '@kuvo/util-environment'

const invitation =
  'Kuvo cambió mi forma de comprar, porque puedo hacerlo a cuotas, es fácil, rápido y tengo acceso a miles de tiendas. Por eso te lo recomiendo. Con mi invitación podrás vivir la experiencia Kuvo solo con tu cédula y WhatsApp.'

/** What a customer sends to a friend. The source says from where in the app it was sent. */
export function getWppMessage(source: string) {
  const query = `utm_source=${encodeURIComponent(source)}&utm_medium=whatsapp&utm_campaign=referrals`
  return `${invitation}\n${Envs.KUVO_DOMAIN}/preaprobado?${query}`
}
