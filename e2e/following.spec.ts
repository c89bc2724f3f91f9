import { button, createPerson, expect, expectHome, failFor, heading, mend, moveParcels, startAs, test } from './support'

// Long roads, with another page each.
test.slow()

test('what was just bought is followed until it arrives', async ({ page, context }) => {
  const carlos = await createPerson('carlos')
  await startAs(page, carlos)
  await page.getByRole('tab', { name: /^Carrito/ }).click()
  await button(page, /^Continuar con/).click()
  await button(page, 'Elegir cómo pagar').click()
  await page.getByRole('button', { name: /Tu cupo/ }).click()
  await page.getByRole('button', { name: /^3 cuotas/ }).click()
  await page.getByRole('button', { name: /^Comprar por/ }).click()
  await button(page, 'Ver mi compra').click()
  // It takes some seconds until anybody knows of it.
  await expect(heading(page, 'Tu compra')).toBeVisible()
  await expect(page.getByRole('button', { name: /^Envío 1.*Pedido confirmado/ })).toBeVisible()
  await button(page, 'Volver').click()
  await expectHome(page)

  await moveParcels(carlos, 'SHIPPED')
  await button(page, 'Compras').click()
  await page
    .getByRole('button', { name: /Tu pedido va en camino/ })
    .first()
    .click()
  const courier = context.waitForEvent('page')
  await page.getByRole('link', { name: 'Ver en la página de la transportadora' }).click()
  await expect((await courier).getByText(/^Guía \d{8}/)).toBeVisible()
})

test('somebody asks about a purchase, and a message that didn’t get through isn’t lost', async ({ page }) => {
  const amparo = await createPerson('amparo')
  await failFor(amparo, { operation: 'GetClientPurchases', kind: 'error', times: 'always' })
  await startAs(page, amparo, '/?link=zurezova://screenName=FEATURE_MODULE_PURCHASES')
  await expect(page.getByText('No pudimos cargar tus compras')).toBeVisible()
  await mend(amparo)
  await button(page, 'Intentar de nuevo').click()
  await page.getByRole('button', { name: /Cafetera de goteo/ }).click()
  await page.getByRole('button', { name: /^Envío 1/ }).click()
  await button(page, 'Hablar con la tienda').click()

  await expect(page.getByText(/^Hola, Amparo/)).toBeVisible()
  await failFor(amparo, { operation: 'SendMessage', kind: 'error', times: 'always' })
  const field = page.getByRole('textbox', { name: 'Escribe tu mensaje' })
  await field.fill('¿Llega el viernes?')
  await button(page, 'Enviar').click()
  await expect(page.getByText('No sabemos si tu mensaje salió')).toBeVisible()
  await expect(field).toHaveValue('¿Llega el viernes?')
  await mend(amparo)
  await failFor(amparo, { operation: 'SendMessage', kind: 'lost' })
  await button(page, 'Enviar').click()
  await expect(page.getByText('Ya miramos tu compra')).toHaveCount(1)
  await expect(page.getByText('¿Llega el viernes?')).toHaveCount(1)
})
