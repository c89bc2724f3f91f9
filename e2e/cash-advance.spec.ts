import { button, createPerson, expect, expectHome, failFor, heading, mend, startAs, test } from './support'

test('a cash advance is applied for once, also when the first answer is lost', async ({ page }) => {
  const carlos = await createPerson('carlos')
  await startAs(page, carlos)
  await page.getByRole('button', { name: /Avance de efectivo/ }).click()
  await failFor(carlos, { operation: 'CreateCashAdvanceApplication', kind: 'lost', times: 'always' })
  await button(page, 'Pedir avance').click()
  await expect(page.getByText('Tu solicitud está por confirmar')).toBeVisible()

  await mend(carlos)
  await button(page, 'Pedir avance').click()
  await expect(heading(page, 'Recibimos tu solicitud')).toBeVisible()
  await button(page, 'Ir al inicio').click()
  await expectHome(page)
  await page.getByRole('button', { name: /Tu avance está en camino/ }).click()
  await expect(page.getByText('Estamos revisando tu solicitud')).toBeVisible()
})

test('a notice about the credit line is read when its window closes, and doesn’t come again', async ({ page }) => {
  const julian = await createPerson('julian')
  await startAs(page, julian)
  await page.getByText('Créditos', { exact: true }).click()
  await button(page, 'Ver qué cambia').click()
  await expect(heading(page, 'Tu cupo está cerrado').first()).toBeVisible()
  await button(page, 'Entendido').click()
  await expect(button(page, 'Ver qué cambia')).toBeHidden()
  await page.reload()
  await expectHome(page)
  await page.getByText('Créditos', { exact: true }).click()
  await expect(heading(page, 'Tu cupo está cerrado')).toBeVisible()
  await expect(button(page, 'Ver qué cambia')).toBeHidden()
})
