import { button, createPerson, expect, heading, openProfile, startAs, test } from './support'

test.slow()

test('an offer explains itself behind its card, and leads to the shop', async ({ page }) => {
  await startAs(page, await createPerson('adela'))
  await page.getByRole('button', { name: /^Para algo más grande/ }).click()
  await expect(heading(page, 'Zuveri va con tu cupo')).toBeVisible()
  await button(page, 'Qué es el aval y cuándo lo pagas').click()
  await expect(heading(page, 'Qué es el aval')).toBeVisible()
  await button(page, 'Entendido').click()
  await button(page, 'Ir a la tienda').click()
  await expect(page.getByRole('tab', { name: 'Tienda' })).toHaveAttribute('aria-selected', 'true')
})

test('Nequi is found in the profile, and leads back there', async ({ page }) => {
  await startAs(page, await createPerson('carlos'))
  await openProfile(page)
  await page.getByRole('button', { name: /Nequi/ }).click()
  await button(page, 'Conectar mi Nequi').click()
  await expect(page.getByText('¿Con este celular abres tu Nequi?')).toBeVisible()
  await button(page, 'Volver').click()
  await expect(page.getByRole('button', { name: /Nequi/ })).toBeVisible()
})
