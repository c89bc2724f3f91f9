import {
  activateCard,
  askForPayment,
  button,
  changeCards,
  closeCard,
  createPerson,
  expect,
  field,
  moveMoney,
  type Page,
  type Person,
  payToKey,
  payWithCard,
  rememberOnPhone,
  savingsOf,
  startAs,
  test,
  waitUntil,
} from './support'

test.use({ permissions: ['camera'] })
// A month with its days.
test.slow()

const pesos = (amount: number) => Math.floor(amount).toLocaleString('es-CO')

/** Every page with money on it shows what is there, and every movement its amount. */
async function expectTheLedger(page: Page, person: Person) {
  const { account, pockets, movements } = await savingsOf(person)
  await page.getByRole('tab', { name: 'Inicio' }).click()
  await expect(page.getByRole('button', { name: /^.*Ahorros/ }).first()).toContainText(pesos(account.balance.available))
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await page.getByTestId('tab-account').click()
  await expect(page.getByTestId('account-balance')).toContainText(pesos(account.balance.available))
  const own = movements.filter(({ accountId }) => accountId === movements[0]?.accountId).reverse()
  const amounts = page.getByRole('button').filter({ hasText: /(Hoy|Ayer|\d de [a-z]+)/ })
  await expect(amounts).toContainText(own.map(({ title }) => title))
  await expect(amounts).toContainText(own.map(({ amount }) => pesos(amount)))
  await button(page, 'Detalle').click()
  for (const amount of Object.values(account.balance)) {
    await expect(
      page
        .getByText(new RegExp(`^\\$\\s${pesos(amount)}(,\\d\\d)?$`))
        .filter({ visible: true })
        .first(),
    ).toBeVisible()
  }
  await button(page, 'Entendido').click()
  await page.getByTestId('tab-pockets').click()
  for (const { name, balance } of pockets) {
    await expect(page.getByRole('button', { name: new RegExp(name) })).toContainText(pesos(balance.total))
  }
  await page.getByTestId('tab-account').click()
}

async function send(page: Page, amount: string) {
  await button(page, 'Enviar').click()
  await page.getByRole('button', { name: /^A una llave Bre-B/ }).click()
  await field(page, 'Llave de quien recibe').fill('@camitorres')
  await button(page, 'Continuar').last().click()
  await button(page, 'Sí, continuar').click()
  await field(page, 'Enviar plata').fill(amount)
  await button(page, 'Continuar').last().click()
  await page.getByRole('button', { name: /^Desliza y envía/ }).focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Tu plata llegó')).toBeVisible()
  await button(page, 'Volver').last().click()
}

/** A seller wants money, and hears yes or no. */
async function answer(page: Page, press: (page: Page) => Promise<void>, told: string) {
  await button(page, 'Ver').click()
  await press(page)
  await expect(page.getByText(told)).toBeVisible()
  await button(page, 'Volver').last().click()
  await expect(page.getByText('Pago por aprobar')).toBeHidden()
}

async function approve(page: Page) {
  await button(page, 'Desliza y paga').focus()
  await page.keyboard.press('Enter')
}

async function refuse(page: Page) {
  await button(page, 'Rechazar').click()
  await button(page, 'Sí, rechazar').click()
}

/** Frozen at once, closed by support, and another one asked for, delivered and activated. */
async function replaceCard(page: Page, person: Person) {
  await page.getByTestId('tab-cards').click()
  await page.getByRole('button', { name: /\*\*\*\* \d{4}/ }).click()
  await button(page, 'Ajustes').click()
  await button(page, 'La perdí o me la robaron').click()
  await button(page, 'Congelar tarjeta').click()
  await button(page, 'Congelar tarjeta').last().click()
  await expect(page.getByText('Está congelada', { exact: true })).toBeVisible()
  await expect(payWithCard(person, { amount: 900, title: 'Nadie' })).rejects.toThrow('pays nothing')
  await closeCard(person)
  await button(page, 'Volver').last().click()
  await button(page, 'Pedir tarjeta').click()
  await page.getByRole('button', { name: /^Tarjeta física/ }).click()
  await button(page, 'Elegir la dirección').click()
  await page.getByRole('radio').click()
  await button(page, 'Continuar').last().click()
  await button(page, 'Pedir mi tarjeta').click()
  await expect(page.getByText('Tu tarjeta ya está pedida')).toBeVisible()
  await changeCards(person, { type: 'PHYSICAL', shipment: 'DELIVERED' })
  await button(page, 'Ver mis tarjetas').click()
  await page.getByRole('button', { name: /Por activar/ }).click()
  await activateCard(page, person)
  await button(page, 'Volver').last().click()
}

test('through a saver’s month each page shows what the ledger holds', async ({ page }) => {
  await rememberOnPhone(page, 'POCKETS_ONBOARDED')
  const abril = await createPerson('abril', { transferSeconds: 0, pocketSeconds: 0 })
  await startAs(page, abril)
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await button(page, 'Llaves').click()
  await button(page, 'Quiero mi llave').click()
  await page.getByRole('checkbox', { name: /^Acepto el reglamento/ }).click()
  await button(page, 'Elegir mi llave').click()
  await button(page, 'Registrar: Celular').click()
  await button(page, 'Ver mis llaves').click()
  await payToKey(abril.phone, { amount: 800_000.5, title: 'Natalia Pineda' })
  await button(page, 'Volver').last().click()

  // The same to the same friend, twice on one day.
  await send(page, '45000')
  await send(page, '45000')
  await page.getByTestId('tab-pockets').click()
  await button(page, 'Crear mi primer bolsillo').click()
  await page.getByRole('radio', { name: 'Viajes' }).click()
  await button(page, 'Continuar').click()
  await field(page, 'Nombre del bolsillo').fill('Capurganá')
  await button(page, 'Continuar').click()
  await field(page, 'Valor para empezar').fill('200000')
  await button(page, /^Crear con/).click()
  await button(page, 'Ver mi bolsillo').click()
  await button(page, 'Sacar').click()
  await field(page, 'Valor en pesos').fill('15000')
  await button(page, /^Sacar \$/).click()
  await expect(page.getByLabel(/^\$.185\.000/).first()).toBeVisible()
  await button(page, 'Volver').last().click()
  await expectTheLedger(page, abril)

  // Next week something is held, and next month all of it has left.
  await waitUntil(page, abril, 8 * 24)
  const settling = { seconds: 3600, as: 'SUCCEED' }
  await moveMoney(abril, { type: 'DEBIT_CARD_CASH_OUT', amount: 32_500, title: 'Café La Vereda', settling })
  await page.goto('/')
  await expectTheLedger(page, abril)
  await send(page, '45000')
  await expectTheLedger(page, abril)
  await waitUntil(page, abril, 31 * 24)
  await page.goto('/')
  await expectTheLedger(page, abril)
})

test('after a payment approved, one refused and a lost card replaced each page shows what the ledger holds', async ({
  page,
}) => {
  const abril = await createPerson('abril', { transferSeconds: 0 })
  await moveMoney(abril, { type: 'EXTERNAL_TRANSFER_IN', amount: 800_000.5, title: 'Natalia Pineda' })
  await changeCards(abril, { type: 'PHYSICAL', status: 'ACTIVE', processorSeconds: 0 })
  await askForPayment(abril, { seller: 'Agua Clara', amount: 58_900 })
  await startAs(page, abril)
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await answer(page, approve, 'Listo, pagaste')
  await askForPayment(abril, { seller: 'Andes Digital', amount: 199_900 })
  await page.goto('/')
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await answer(page, refuse, 'Rechazaste este pago')
  await replaceCard(page, abril)
  await payWithCard(abril, { amount: 32_500, title: 'Café La Vereda' })
  await page.goto('/')
  await expectTheLedger(page, abril)
})
