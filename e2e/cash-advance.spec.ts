import {
  button,
  changePerson,
  codeFor,
  createPerson,
  expect,
  expectHome,
  failFor,
  heading,
  mend,
  startAs,
  test,
  wrongCode,
} from './support'

test('a cash advance reaches a bank account once, also when answers are lost on the way', async ({ page }) => {
  const carlos = await createPerson('carlos')
  await startAs(page, carlos)
  await page.getByRole('button', { name: /Avance de efectivo/ }).click()
  await failFor(carlos, { operation: 'CreateCashAdvanceApplication', kind: 'lost', times: 'always' })
  await button(page, 'Pedir avance').click()
  await expect(page.getByText('Tu solicitud está por confirmar')).toBeVisible()
  await mend(carlos)
  await button(page, 'Pedir avance').click()

  await page.getByRole('slider', { name: 'Quiero recibir' }).press('ArrowRight')
  await page.getByRole('button', { name: /^3 cuotas/ }).click()
  await page.getByRole('button', { name: /^Bancolombia/ }).click()
  await page.getByLabel('Número de cuenta').fill('00123456')
  await button(page, 'Continuar').click()
  await button(page, 'Sí, es esta').click()
  await failFor(carlos, { operation: 'ConfirmCashAdvance', kind: 'lost' })
  await page.getByRole('button', { name: /^Recibir/ }).click()
  await expect(heading(page, 'Tu avance está aprobado')).toBeVisible()
  await button(page, 'Entendido').click()
  await expectHome(page)
  await page.getByText('Créditos', { exact: true }).click()
  await expect(page.getByText('Ya lo recibiste.')).toBeVisible()
})

test('a cash advance is taken up again where somebody left it', async ({ page }) => {
  const carlos = await createPerson('carlos')
  await startAs(page, carlos)
  await page.getByRole('button', { name: /Avance de efectivo/ }).click()
  await button(page, 'Pedir avance').click()
  await page.getByRole('button', { name: /^2 cuotas/ }).click()
  await page.getByRole('button', { name: /^Otro banco/ }).click()
  await expect(heading(page, '¿A qué cuenta la enviamos?')).toBeVisible()
  await page.reload()
  await page.getByRole('button', { name: /Tu avance está en camino/ }).click()
  await button(page, 'Seguir con mi avance').click()
  await expect(heading(page, '¿A qué cuenta la enviamos?')).toBeVisible()
})

test('a phone is checked by its code before somebody borrows', async ({ page }) => {
  const carlos = await createPerson('carlos', { purchaseCheck: 'phone', codeSeconds: -1 })
  await startAs(page, carlos)
  await page.getByRole('button', { name: /Avance de efectivo/ }).click()
  await button(page, 'Pedir avance').click()
  const code = page.getByLabel('Código de 6 números')
  const first = await codeFor(carlos.phone)
  await code.fill(first)
  await expect(page.getByText('Ese código venció. Pide otro.')).toBeVisible()
  await changePerson(carlos, { codeSeconds: 600 })
  await button(page, 'Pedir otro código').click()
  const second = await codeFor(carlos.phone, first)
  await code.fill(wrongCode(second))
  await expect(page.getByText(/Ese código no es/)).toBeVisible()
  await code.fill(second)
  await expect(page.getByText('¿En cuántas cuotas lo pagas?')).toBeVisible()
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
