import {
  button,
  changePerson,
  createPerson,
  expect,
  expectHome,
  failFor,
  heading,
  mend,
  startAs,
  test,
} from './support'

test('an outage of the credit service locks nobody out, and the credit comes with the next try', async ({ page }) => {
  const carlos = await createPerson('carlos')
  await failFor(carlos, { operation: 'GetAuthenticatedClient', kind: 'http', status: 503, times: 'always' })
  await startAs(page, carlos)
  await expectHome(page)
  await expect(page.getByText('No pudimos mostrar tu crédito')).toBeVisible()
  await mend(carlos)
  await button(page, 'Intentar de nuevo').click()
  await expect(page.getByText('Tienes disponible')).toBeVisible()
})

test('who comes back to their credit sees what has become of it meanwhile', async ({ page }) => {
  const carlos = await createPerson('carlos')
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  await startAs(page, carlos)
  await expectHome(page)
  await tab('Créditos').first().click()
  await expect(page.getByText('Tienes disponible').last()).toBeVisible()

  await tab('Tienda').click()
  await changePerson(carlos, { creditLineState: 'FROZEN', creditLineReason: 'ECM_POLICY' })
  await tab('Créditos').first().click()
  await expect(page.getByText('En pausa').last()).toBeVisible()

  await tab('Tienda').click()
  await changePerson(carlos, { creditLineState: 'CANCELED', creditLineReason: 'ALL_LOANS_CANCELLED' })
  await tab('Inicio').click()
  await expect(page.getByText('Se cerró porque tus compras se cancelaron').first()).toBeVisible()
  await tab('Créditos').first().click()
  await expect(heading(page, 'Tu cupo se cerró con tus compras')).toBeVisible()
  await button(page, 'Ir a la tienda').click()
  await expect(tab('Tienda')).toHaveAttribute('aria-selected', 'true')
})
