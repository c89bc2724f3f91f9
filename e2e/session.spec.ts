import type { Page } from '@playwright/test'
import {
  button,
  codeFor,
  createPerson,
  expect,
  expectHome,
  expireTokens,
  heading,
  logIn,
  logOut,
  type Person,
  sentTo,
  setFlags,
  test,
} from './support'

const loggedOut = (page: Page) => page.getByText('Cerramos tu sesión por seguridad')

/** A page of somebody who is logged in, with a button that asks the backend for something. */
async function openRequest(page: Page, changes: Record<string, unknown> = {}) {
  const ana = await createPerson('ana', changes)
  const link = 'zurezova://screenName=FEATURE_MODULE_EMAIL_VERIFICATION&referenceId=walk&origin=WALK&legalEntity=SAS'
  await logIn(page, ana, `/?link=${encodeURIComponent(link)}`)
  await expect(heading(page, 'Confirmemos tu correo')).toBeVisible()
  return ana
}

const automaticLogouts = async (person: Person) =>
  (await sentTo('logger', person)).filter(({ description }) => description === 'IDENTITY.AUTOMATIC_LOGOUT')

test('a session that runs out in the middle of use goes on unseen, again and again', async ({ page }) => {
  // The identity provider's token is over as well each time: its refresh tokens rotate.
  const ana = await openRequest(page, { accessTokenSeconds: 30 })
  await expireTokens(ana)
  await button(page, 'Recibir código').click()
  const code = await codeFor(ana.email)
  await expireTokens(ana)
  await page.getByLabel('Código de 6 números').fill(code)
  await expectHome(page)
  await page.goto('/')
  await expectHome(page)
  expect(await automaticLogouts(ana)).toEqual([])
})

test('a session that can’t be renewed ends once, and the person learns why', async ({ page }) => {
  const ana = await openRequest(page, { accessTokenSeconds: 30, refresh: 'refused' })
  await expireTokens(ana)
  await button(page, 'Recibir código').click()
  await expect(page.getByLabel('Tu contraseña')).toBeVisible()
  await expect(loggedOut(page)).toBeVisible()
  await expect.poll(() => automaticLogouts(ana)).toHaveLength(1)
  expect(await automaticLogouts(ana)).toMatchObject([
    { response: { description: 'Unknown or invalid refresh token.', source: 'Refreshing GQL instance token' } },
  ])

  await page.getByLabel('Tu contraseña').fill(ana.password)
  await button(page, 'Entrar').click()
  await expectHome(page)
  await expect(loggedOut(page)).toBeHidden()
})

test('without a connection nobody is logged out', async ({ page, context }) => {
  const ana = await openRequest(page, { accessTokenSeconds: 30 })
  await expireTokens(ana)
  await context.setOffline(true)
  await button(page, 'Recibir código').click()
  await expect(page.getByText('No pudimos enviarte el código')).toBeVisible()
  await context.setOffline(false)
  await button(page, 'Recibir código').click()
  await codeFor(ana.email)
})

test('the next person meets nothing of the last one', async ({ page }) => {
  const ana = await createPerson('ana')
  await logIn(page, ana)
  await logOut(page)
  await button(page, 'Entrar con otra cuenta').click()

  const leftOf = async () => {
    const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }))
    return [ana.id, ana.nationalId, ana.phone, ana.firstName].filter((fact) => stored.includes(fact))
  }
  await expect(button(page, 'Ya tengo cuenta')).toBeVisible()
  await expect.poll(leftOf).toEqual([])

  // From here on no request may say that it is Ana's.
  const bearers: string[] = []
  page.on('request', (request) => bearers.push(request.headers().authorization ?? ''))
  const carlos = await createPerson('carlos')
  await logIn(page, carlos)
  await expect(heading(page, /, Carlos$/)).toBeVisible()
  const owners = bearers.flatMap((bearer) => {
    const payload = bearer.split('.')[1]
    return payload ? [JSON.parse(Buffer.from(payload, 'base64url').toString()).sub.replace('auth0|', '')] : []
  })
  expect(new Set(owners)).toEqual(new Set([carlos.id]))
})

test('who doesn’t touch the app is logged out', async ({ page }) => {
  const pedro = await createPerson('pedro')
  await page.clock.install()
  await logIn(page, pedro)
  await expectHome(page)
  await page.clock.runFor(50_000)
  await page.mouse.click(8, 8)
  await page.clock.runFor(50_000)
  await expectHome(page)
  await page.clock.runFor(15_000)
  await expect(page.getByLabel('Tu contraseña')).toBeVisible()
  await expect(loggedOut(page)).toBeVisible()
})

test('closing the app ends a secure session, and no other', async ({ page }) => {
  const pedro = await createPerson('pedro')
  await logIn(page, pedro)
  await expectHome(page)
  await page.reload()
  await expect(page.getByLabel('Tu contraseña')).toBeVisible()
  await setFlags(pedro, { SECURE_SESSION_RELEASE: 'off' })
  await page.getByLabel('Tu contraseña').fill(pedro.password)
  await button(page, 'Entrar').click()
  await expectHome(page)
  await page.reload()
  await expectHome(page)
})

test('a fingerprint opens the account again, until another account is opened', async ({ page, context }) => {
  const ana = await createPerson('ana')
  await logIn(page, ana, '/', 'Usar mi huella')
  await button(page, 'Usar huella').click()
  await expectHome(page)
  await logOut(page)

  const enter = button(page, 'Entrar con mi huella')
  await expect(enter).toBeVisible()
  // Opened anew, the app asks by itself.
  await page.reload()
  await button(page, 'Cancelar').click()
  await enter.click()
  await button(page, 'Cancelar').click()
  await context.setOffline(true)
  await enter.click()
  await button(page, 'Usar huella').click()
  await expect(page.getByText('No pudimos conectarnos')).toBeVisible()
  await context.setOffline(false)
  await enter.click()
  await button(page, 'Usar huella').click()
  await expectHome(page)

  await logOut(page)
  await button(page, 'Entrar con otra cuenta').click()
  await logIn(page, await createPerson('carlos'))
  await logOut(page)
  await expect(button(page, 'Entrar')).toBeVisible()
  await expect(enter).toBeHidden()
})

test('whoever comes back sees the frame of their home while the session is renewed', async ({ page }) => {
  await logIn(page, await createPerson('carlos'))
  await expectHome(page)
  let answer = () => {}
  const isAsked = new Promise<void>((resolve) => {
    answer = resolve
  })
  await page.route('**/identity-management/login', async (route) => {
    await isAsked
    await route.continue()
  })
  await page.reload()
  await expect(page.getByText('Créditos', { exact: true }).first()).toBeVisible()
  await expect(button(page, 'Tu perfil')).toBeHidden()
  answer()
  await expectHome(page)
})
