import {
  button,
  createPerson,
  expect,
  expectHome,
  heading,
  logOut,
  openProfile,
  rememberOnPhone,
  startAs,
  test,
} from './support'

test('a customer finds what is theirs in the profile, and the way back from each page', async ({ page }) => {
  await startAs(page, await createPerson('carlos'))
  await openProfile(page)
  await expect(heading(page, 'Hola, Carlos')).toBeVisible()

  await button(page, 'Tus documentos').click()
  await button(page, 'Volver').click()
  await page.getByRole('button', { name: /^Cuenta de ahorros/ }).click()
  await expect(heading(page, 'Movimientos')).toBeVisible()
  await button(page, 'Volver').click()

  await button(page, 'Tus favoritos').click()
  await expect(heading(page, 'Hola, Carlos')).toBeHidden()
  await button(page, 'Volver').click()
  await expect(heading(page, 'Hola, Carlos')).toBeVisible()
  await button(page, 'Volver').click()
  await expectHome(page)
  await openProfile(page)

  await button(page, 'Cómo ganas beneficios').click()
  await button(page, 'Ver mis beneficios').click()
  await expect(heading(page, 'Tus beneficios')).toBeVisible()
})

for (const [who, name] of [
  ['mateo', 'a customer'],
  ['sofia', 'a saver'],
] as const)
  test(`${name} leaves from their profile`, async ({ page }) => {
    const person = await createPerson(who)
    await startAs(page, person)
    await expectHome(page)
    await logOut(page)
    await expect(page.getByLabel('Tu contraseña')).toBeVisible()
    await page.reload()
    await expect(page.getByLabel('Tu contraseña')).toBeVisible()
  })

test('a guest who wants to buy at instalments gets to the sign-up', async ({ page }) => {
  await rememberOnPhone(page, 'GUEST_ONBOARDED')
  await page.goto('/')
  await button(page, 'Explorar sin registrarme').click()
  await button(page, 'Explorar').click()
  await page.getByRole('tab', { name: 'Perfil' }).click()
  await button(page, 'Tu primera compra a cuotas').click()
  await button(page, 'Crear mi cuenta').click()
  await expect(page.getByLabel('Número de celular')).toBeVisible()
})
