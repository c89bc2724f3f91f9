import { button, createPerson, expect, failFor, heading, setFlags, startAs, test } from './support'

const resultsOf = (search: string) =>
  `/?link=${encodeURIComponent(`zurezova://screenName=FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS&${search}`)}`

test('the sheet says how much is left, also after a lost connection, and shows just that', async ({ page }) => {
  const person = await createPerson('marcela')
  await setFlags(person, { GLOBAL_FILTERS_RELEASE: 'on' })
  await startAs(page, person, resultsOf('term=zapatos'))
  await button(page, 'Todos los filtros').click()
  await expect(button(page, 'Ver 49 productos')).toBeVisible()

  await page.getByRole('tab', { name: 'Talla' }).click()
  await failFor(person, { operation: 'GetMarketplaceFilterSections', kind: 'http', status: 500, times: 2 })
  await page.getByRole('checkbox', { name: '38' }).click()
  await button(page, 'Intentar de nuevo').click()
  await page.getByRole('checkbox', { name: '39' }).click()
  await page.getByRole('tab', { name: 'Precio' }).click()
  await page.getByLabel('Hasta').fill('200000')
  const apply = button(page, /^Ver \d+ productos?$/)
  await expect(apply).toBeEnabled()
  const left = Number((await apply.textContent())?.replace(/\D/g, ''))
  expect(left).toBeLessThan(49)
  await apply.click()
  await expect(page.getByText(`${left} productos`, { exact: true })).toBeVisible()
  await expect(button(page, 'Todos los filtros, 3 aplicados')).toBeVisible()
})

test('chips and the filters’ page narrow a search to what one’s credit reaches', async ({ page }) => {
  const person = await createPerson('marcela')
  await setFlags(person, { GLOBAL_FILTERS_RELEASE: 'off' })
  await startAs(page, person, resultsOf('term=zapatos'))
  await button(page, 'Talla').click()
  await page.getByRole('checkbox', { name: /^38/ }).click()
  await button(page, 'Aplicar').click()
  await expect(button(page, 'Talla, 1 aplicado')).toBeVisible()

  await failFor(person, { operation: 'GetMarketplaceFilters', kind: 'http', status: 500, times: 2 })
  await button(page, 'Todos los filtros, 1 aplicado').click()
  await expect(heading(page, 'Afina tu búsqueda')).toBeVisible()
  await button(page, 'Intentar de nuevo').click()
  await page.getByRole('radio', { name: 'Lo que alcanza con tu cupo' }).click()
  await button(page, 'Ver resultados').click()
  await expect(button(page, 'Todos los filtros, 3 aplicados')).toBeVisible()
})

test('from the home one chooses first and then sees what there is', async ({ page }) => {
  await startAs(page, await createPerson('marcela'))
  await button(page, 'Filtros').click()
  await page.getByRole('radio', { name: 'Productos' }).click()
  await button(page, 'Deportes').click()
  await page.getByRole('radio', { name: 'Lo que alcanza con tu cupo' }).click()
  await button(page, 'Ver productos').click()
  await expect(page.getByText('Productos que te alcanzan con tu cupo')).toBeVisible()
  await expect(page.getByText(/^[1-9]\d* productos?$/)).toBeVisible()
})
