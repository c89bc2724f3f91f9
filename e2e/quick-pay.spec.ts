import { beginPurchase, button, createPerson, expect, heading, leadTo, logIn, test } from './support'

const link = (params: string) =>
  `/?link=${encodeURIComponent(`zurezova://screenName=FEATURE_JOURNEY_CHECKOUT_MAIN&${params}`)}`

test('a link opens a purchase where it stands, and nobody else’s', async ({ page }) => {
  const carlos = await createPerson('carlos')
  const other = await createPerson('carlos')
  await logIn(page, carlos)
  const processId = await beginPurchase(carlos)
  await leadTo(processId, { step: 'CHECKOUT_CLOSED', statusReason: 'checkout-closed-insufficient-cupo' })
  await page.goto(link(`processId=${processId}&initialStepKey=APPLICATION_APPROVED`))
  await expect(heading(page, 'Tu cupo no alcanza')).toBeVisible()
  await button(page, 'Volver al carrito').click()

  await page.goto(link(`processId=${await beginPurchase(other)}`))
  await expect(heading(page, 'No encontramos esta compra')).toBeVisible()
})
