/*
 * Takes account holders through the life of a card: asking for a virtual or physical one,
 * activating it, freezing it, and seeing or changing its PIN. Each test shapes its person's cards,
 * money or faults from outside the page, and then acts in the app as that person would. Several
 * steps lose an answer or refuse a change on purpose, to see that the app tells the card's real
 * state. Secret numbers get extra checks: they must not reach the session recording, nor open
 * through a link.
 */
import type { Page } from '@playwright/test'
import {
  activateCard,
  button,
  changeCards,
  createPerson,
  expect,
  failFor,
  field,
  heading,
  moveMoney,
  type Person,
  sentTo,
  showFace,
  startAs,
  test,
} from './support'

// Reading the clipboard back in the copy test needs this permission, or the browser would refuse
// readText.
test.use({ permissions: ['camera', 'clipboard-read', 'clipboard-write'] })

/** From the home to the account's cards. */
async function openCards(page: Page, person: Person) {
  await startAs(page, person)
  await page.getByRole('tab', { name: 'Cuenta' }).click()
  await page.getByRole('tab', { name: 'Tarjetas' }).click()
}

test('a virtual card is asked for once, ready in a moment, and its number copied', async ({ page }) => {
  const abril = await createPerson('abril')
  await openCards(page, abril)
  await button(page, 'Pedir tarjeta').click()
  await page.getByRole('button', { name: /^Tarjeta virtual/ }).click()
  // The card was made, and nobody heard of it.
  await failFor(abril, { operation: 'createCard', kind: 'lost' })
  await button(page, 'Crear mi tarjeta').click()
  await expect(heading(page, 'Tu tarjeta está lista')).toBeVisible()
  await button(page, 'Ver mis tarjetas').click()
  await page.getByRole('button', { name: /\*\*\*\* \d{4}/ }).click()

  // The number is masked at first, and appears only after the person has asked for it and shown
  // their face.
  await expect(page.getByText('**** **** **** ****')).toBeVisible()
  await button(page, 'Ver datos').click()
  await showFace(page)
  const number = page.getByText(/^5104 77\d\d \d{4} \d{4}$/)
  await expect(number).toBeVisible()
  await button(page, 'Copiar el número').click()
  // The page shows the number in four groups, 19 characters with the spaces, while the clipboard
  // must hold the 16 digits alone.
  const digits = (await number.innerText()).replaceAll(' ', '')
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(digits)
  const recorded = async () => JSON.stringify(await sentTo('session-recording', abril))
  // Waits until the recording has reached the moment the card's data was asked for. Without this,
  // the next check would pass on a recording that is still empty.
  await expect.poll(recorded).toContain('getSensitiveCardOperationIframeUrl')
  // Three traces must be missing: the address of the processor's page, the whole number without
  // spaces, and its first six digits as they are shown on screen.
  expect(await recorded()).not.toMatch(new RegExp(`card-processor/|${digits}|5104 77`))
  await button(page, 'Ocultar datos').click()
  await expect(number).toBeHidden()
})

test('a physical card goes to the place that was found for another address, and is paid', async ({ page }) => {
  const abril = await createPerson('abril')
  // The account needs money before the card is ordered, since the price is taken from it at the
  // end.
  await moveMoney(abril, { type: 'EXTERNAL_TRANSFER_IN', amount: 50_000, title: 'Natalia Pineda' })
  await openCards(page, abril)
  await button(page, 'Pedir tarjeta').click()
  await page.getByRole('button', { name: /^Tarjeta física/ }).click()
  await button(page, 'Elegir la dirección').click()
  await button(page, 'Otra dirección').click()
  // The exact name matters, because a place's name can also be part of a longer one.
  const choose = async (name: string, option: string) => {
    await page.getByRole('combobox', { name }).click()
    await page.getByRole('radio', { name: option, exact: true }).click()
  }
  await choose('Departamento', 'Antioquia')
  await choose('Municipio', 'Medellín')
  await field(page, 'Dirección').fill('Calle 10 # 43-12')
  await page.getByRole('textbox', { name: /^Apartamento/ }).fill('Apto 302')
  // An earlier layer can still hold a button of the same name. Playwright refuses to click when
  // several fit, so the last in the document is taken.
  await button(page, 'Continuar').last().click()
  // The person chose Medellín, but the place found for the address lies in Bello. Once confirmed,
  // the order must carry Bello, and keep the apartment that was typed in.
  await page.getByRole('button', { name: /Bello/ }).click()
  await button(page, 'Sí, está bien').click()
  await expect(page.getByText(/Apto 302/).last()).toBeVisible()
  await expect(page.getByText('Antioquia - Bello').last()).toBeVisible()
  await button(page, 'Pedir mi tarjeta').click()
  await expect(heading(page, 'Tu tarjeta ya está pedida')).toBeVisible()
  await button(page, 'Ver mis tarjetas').click()
  await page.getByRole('button', { name: /Por activar/ }).click()
  await expect(page.getByText('La estamos preparando')).toBeVisible()
  await button(page, 'Volver').last().click()
  await page.getByTestId('tab-account').click()
  await expect(page.getByRole('button', { name: /Tarjeta física/ })).toContainText('12.900')
  // Of the 50.000 paid in, the card's 12.900 leaves 37.100, and the balance expected here is 52
  // lower still. Change the deposit or the price and this number changes with them.
  await expect(page.getByTestId('account-balance')).toContainText('37.048')
})

test('a card that has arrived is activated by whoever holds it', async ({ page }) => {
  const sofia = await createPerson('sofia')
  // The card is made to have arrived before the app opens, so that its page offers the activation
  // from the start.
  await changeCards(sofia, { type: 'PHYSICAL', status: 'CREATED', shipment: 'DELIVERED' })
  await openCards(page, sofia)
  await page.getByRole('button', { name: /\*\*\*\* 4821/ }).click()
  await activateCard(page, sofia)
})

test('a lost card is frozen at once, and nobody hears so while it still pays', async ({ page }) => {
  const sofia = await createPerson('sofia')
  // While changes are refused the card can still pay, so the app has to say that freezing failed
  // and must not show it as frozen.
  await changeCards(sofia, { acceptsChanges: false })
  await openCards(page, sofia)
  await page.getByRole('button', { name: /\*\*\*\* 4821/ }).click()
  await button(page, 'Ajustes').click()
  await button(page, 'La perdí o me la robaron').click()
  await button(page, 'Congelar tarjeta').click()
  // The confirmation has a button with the same name as the one that opened it, and the last one
  // is the confirmation's.
  await button(page, 'Congelar tarjeta').last().click()
  await expect(page.getByText('No pudimos congelarla')).toBeVisible()

  await changeCards(sofia, { acceptsChanges: true })
  // This time the card is frozen but the answer is lost. The app has to find out the card's state
  // and report it as frozen all the same.
  await failFor(sofia, { operation: 'updateCardStatus', kind: 'lost' })
  await button(page, 'Congelar').click()
  await button(page, 'Congelar tarjeta').click()
  await expect(page.getByText('Tu tarjeta está congelada')).toBeVisible()
  // Text is matched by part and without regard to case, so without "exact" the message "Tu tarjeta
  // está congelada" would fit here as well.
  await expect(page.getByText('Está congelada', { exact: true })).toBeVisible()
  await button(page, 'Volver').last().click()
  // The list has to agree with the card's own page, so the state is checked there too.
  await expect(page.getByRole('button', { name: /4821.*Congelada/ })).toBeVisible()
})

test('a card’s PIN is seen and changed after a check, and by no link', async ({ page }) => {
  await openCards(page, await createPerson('sofia'))
  await page.getByRole('button', { name: /\*\*\*\* 4821/ }).click()
  await button(page, 'Clave').click()
  await showFace(page)
  // The PIN is shown and changed in a frame, and the page may hold more than one, so the visible
  // one is taken. The frame is looked up anew at each use, which lets the same locator serve both
  // steps.
  const processor = page.frameLocator('iframe >> visible=true')
  await expect(processor.getByText(/^\d{4}$/)).toBeVisible()
  await button(page, 'Cambiar la clave').click()
  await processor.getByLabel('Clave nueva').fill('4071')
  await processor.getByLabel('Escríbela otra vez').fill('4071')
  await processor.getByRole('button', { name: 'Cambiar la clave' }).click()
  await expect(button(page, 'Congelar')).toBeVisible()

  await page.goto('/?link=zurezova://screenName=FEATURE_MODULE_DEPOSITS_CARD_CHECK_PIN')
  // The link must end at the list of cards. Waiting for the list first matters, as the PIN's
  // heading would also count as hidden on a page that is still empty.
  await expect(page.getByRole('button', { name: /\*\*\*\* 4821/ })).toBeVisible()
  await expect(heading(page, 'La clave de tu tarjeta')).toBeHidden()
})
