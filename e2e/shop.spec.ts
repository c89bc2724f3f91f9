import { button, createPerson, expect, heading, rememberOnPhone, startAs, test } from './support'

test('the shop shows what somebody can afford, and each part leads on and back', async ({ page }) => {
  const lucia = await createPerson('lucia', { password: 'Kuvo2025*', incentives: ['CUPO'] })
  await startAs(page, lucia)
  await page.getByRole('tab', { name: 'Tienda' }).click()
  await expect(heading(page, 'Compra con calma')).toBeVisible()
  await button(page, /^3 cuotas sin interés Mira/).click()
  await expect(heading(page, 'Tus cuotas sin interés')).toBeVisible()
  await button(page, 'Cerrar').click()

  await button(page, 'Ofertas').click()
  await expect(heading(page, 'Los mayores descuentos')).toBeVisible()
  const heart = page.getByRole('button', { name: /^Guardar .* en favoritos$/ }).first()
  const name = (await heart.getAttribute('aria-label'))?.replace('Guardar', 'Quitar').replace('en fav', 'de fav')
  await heart.click()
  await expect(button(page, name ?? '')).toBeVisible()
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await expect(heading(page, 'Compra con calma')).toBeVisible()
})

test('a broadcast opens from the shop, and its products in the app', async ({ page }) => {
  await startAs(page, await createPerson('marcela'))
  await page.getByRole('tab', { name: 'Tienda' }).click()
  await button(page, 'Ver en vivo').last().click()
  const player = page.frameLocator('iframe').last()
  await expect(button(page, 'Cerrar')).toBeVisible()
  await expect(page.getByLabel('Abriendo la venta en vivo')).toBeHidden()
  await player.getByRole('link', { name: 'Tenis para correr Viento' }).click()
  await expect(button(page, 'Cerrar')).toBeHidden()
})

test('a guest’s heart asks for an account', async ({ page }) => {
  await rememberOnPhone(page, 'GUEST_ONBOARDED')
  await page.goto('/')
  await button(page, 'Explorar sin registrarme').click()
  await button(page, 'Explorar').click()
  await page.getByRole('tab', { name: 'Tienda' }).click()
  await page
    .getByRole('button', { name: /^Guardar .* en favoritos$/ })
    .first()
    .click()
  await expect(button(page, 'Crear mi cuenta')).toBeVisible()
})
