import type { Page } from '@playwright/test'
import { button, createPerson, expect, startAs, test } from './support'

const field = (page: Page) => page.getByPlaceholder('¿Qué necesitas hoy?').last()
const results = (page: Page) => page.getByTestId('search-results-products')
const linkTo = (search: string) =>
  `/?link=${encodeURIComponent(`zurezova://screenName=FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS&${search}`)}`

test('what somebody looks for is found in seconds, and is still there after a look at a product', async ({ page }) => {
  await startAs(page, await createPerson('carlos'))
  await page.getByRole('tab', { name: 'Tienda' }).click()
  await button(page, '¿Qué necesitas hoy?').click()
  await expect(field(page)).toBeFocused()
  await page.keyboard.type('zapa')
  await button(page, 'zapatos').click()
  await expect(page.getByText('49 productos')).toBeVisible()

  // The last one is on the third page.
  const last = results(page).getByRole('button', { name: /^Mocasines Ladera/ })
  await expect(async () => {
    await results(page).evaluate((list) => list.scrollBy({ top: 4000 }))
    await expect(last).toBeVisible({ timeout: 500 })
  }).toPass()
  await last.click()
  await expect(button(page, 'Agregar al carrito')).toBeVisible()
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await expect(last).toBeInViewport()
})

test('a product goes from the results into the cart without leaving them', async ({ page }) => {
  await startAs(page, await createPerson('carlos'), linkTo('term=tenis%20brisa'))
  await button(page, 'Agregar Tenis Brisa, 36 al carrito').click()
  await page.getByRole('radio', { name: '37' }).click()
  await button(page, 'Agregar al carrito').click()
  await expect(page.getByText('Tenis Brisa, 37 está en tu carrito')).toBeVisible()
  await expect(button(page, 'Ya tienes este producto en tu carrito. Agregar Tenis Brisa, 36')).toBeVisible()
})

test('a link leads to its stores, and from a store’s products back to them', async ({ page }) => {
  const filters = encodeURIComponent(JSON.stringify([{ key: 'bnpn', value: 'true' }]))
  await startAs(page, await createPerson('carlos'), linkTo(`filterSource=STORE&filters=${filters}`))
  const products = button(page, 'Ver productos de La Horma')
  await products.click()
  await expect(page.getByText('Productos de La Horma')).toBeVisible()
  await expect(page.getByText('3 productos')).toBeVisible()
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await expect(products).toBeInViewport()
})
