/*
 * Deletes a new person's two samples in the browser, the first only at the second try, then adds
 * one from the empty list. The fault has to be set before the first deletion is confirmed, or that
 * would succeed at once.
 */
import { button, createPerson, expect, failFor, heading, startAs, test } from './support'

test('a person deletes all they have, also after a failure, and begins again', async ({ page }) => {
  const ana = await createPerson('ana')
  await startAs(page, ana, `/?link=${encodeURIComponent('zurezova://screenName=FEATURE_MODULE_SAMPLES')}`)
  await failFor(ana, { operation: 'DeleteSamplesItem', kind: 'error' })
  await button(page, 'Borrar Uno').click()
  await button(page, 'Sí, borrar').click()
  await expect(page.getByText('No pudimos borrarlo')).toBeVisible()
  // The sheet is still open after the failure, so trying again needs no new press on the row.
  await button(page, 'Sí, borrar').click()
  await expect(page.getByText('Lo borramos')).toBeVisible()
  await button(page, 'Borrar Dos').click()
  await button(page, 'Sí, borrar').click()
  await expect(heading(page, 'Aún no hay nada')).toBeVisible()

  await button(page, 'Agregar').click()
  await page.getByLabel('Nombre').fill('Tres')
  await button(page, 'Guardar').click()
  await expect(button(page, 'Borrar Tres')).toBeVisible()
})
