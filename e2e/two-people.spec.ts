import type { Page } from '@playwright/test'
import {
  button,
  changePerson,
  createPerson,
  enterAs,
  expect,
  expectHome,
  field,
  heading,
  logOut,
  type Person,
  playAs,
  startAs,
  test,
} from './support'

// Two logins.
test.slow()

const CASH_OUT = '/?link=zurezova://screenName=FEATURE_MODULE_CASH_OUT_METHODS'

/** From the home to a PIN with which a shop takes the money, and back. */
async function takePin(page: Page, amount: string) {
  await page.getByRole('tab', { name: 'Créditos' }).click()
  await button(page, 'Pagar').click()
  await page.getByRole('radio', { name: /Otro valor/ }).click()
  await page.getByLabel('Escribe el valor').fill(amount)
  await button(page, 'Continuar').click()
  await page.getByRole('button', { name: /^Pagar \$/ }).click()
  await page.getByRole('radio', { name: /En efectivo/ }).click()
  await button(page, 'Continuar').click()
  await expect(page.getByText('PIN de pago')).toBeVisible()
  await button(page, 'Listo').click()
  await page.getByRole('tab', { name: 'Inicio' }).click()
}

async function handOver(page: Page, next: Person) {
  await logOut(page)
  await button(page, 'Entrar con otra cuenta').click()
  await playAs(page, next)
  await enterAs(page, next)
  await expectHome(page)
}

test('two people take turns on one phone: what each has begun waits for them, and nobody else hears of it', async ({
  page,
}) => {
  const [ana, beto, abril] = await Promise.all([
    createPerson('ana', { transferSeconds: 60 }),
    createPerson('ana', { firstName: 'Beto' }),
    createPerson('abril'),
  ])
  await startAs(page, ana, CASH_OUT)
  await page.getByRole('button', { name: /^A otra cuenta Kuvo/ }).click()
  await field(page, 'Número de cuenta').fill(`4${abril.phone}`)
  await button(page, 'Continuar').last().click()
  await field(page, 'Enviar plata').fill('20000')
  await button(page, 'Continuar').last().click()
  await page.getByRole('button', { name: /^Desliza y envía/ }).focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Tu plata está saliendo')).toBeVisible()
  await page.goto('/')
  await expectHome(page)
  await takePin(page, '50000')

  await handOver(page, beto)
  // It arrives while he has the phone.
  await changePerson(ana, { minutesAhead: 2 })
  await takePin(page, '60000')
  await expect(heading(page, /, Beto$/)).toBeVisible()
  await expect(page.getByText(/^Tu envío/)).toHaveCount(0)

  await handOver(page, ana)
  await expect(page.getByText(/^Tu envío de \$\s20\.000 .* llegó$/)).toBeVisible()
  await page.getByRole('tab', { name: 'Créditos' }).click()
  await button(page, 'Pagar').click()
  await expect(heading(page, 'Tienes un PIN por pagar')).toBeVisible()
  await expect(page.getByRole('button', { name: /\$\s50\.000/ })).toBeVisible()
})
