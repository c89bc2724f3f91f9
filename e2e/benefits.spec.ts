/*
 * Follows customers through their benefits: choosing one of several prizes, and spinning a wheel
 * that wins or is refused. Each test makes a person whose data brings the case along, and opens
 * the benefits page by a link. What counts is that the app shows the prize that was really
 * granted, even when an answer is lost or a list is out of date.
 */
import type { Page } from '@playwright/test'
import { button, createPerson, expect, expectHome, failFor, heading, mend, type Person, startAs, test } from './support'

const profile = '/?link=zurezova://screenName=FEATURE_MODULE_LENDING_BENEFITS_PROFILE'
const wheel = (page: Page) => page.getByRole('button', { name: /^Gira/ })
/**
 * Fits both wordings, the infinitive and the imperative. The pattern is tied to the beginning, so
 * a button that has the word further on is not taken.
 */
const choice = (page: Page) => page.getByRole('button', { name: /^(Elegir|Elige)/ })

/** The home shows some of the same cards before the link leads on. */
async function openBenefits(page: Page, person: Person) {
  await startAs(page, person, profile)
  await expect(heading(page, 'Tus beneficios')).toBeVisible()
}

test('of the prizes to choose from one is granted, also when its answer is lost and another one is asked for', async ({
  page,
}) => {
  const olga = await createPerson('olga')
  await openBenefits(page, olga)
  await choice(page).click()
  await page.getByRole('radio', { name: /50\.000 de descuento/ }).click()
  await button(page, 'Elegir este premio').click()
  // Browser and app repeat a request by themselves when the connection ends.
  await failFor(olga, { operation: 'GrantChallengeBenefit', kind: 'lost', times: 'always' })
  await button(page, 'Sí, lo quiero').click()
  await expect(page.getByText('No sabemos si tu premio quedó confirmado')).toBeVisible()
  // The fault was set for good, to outlast the automatic repeats, so it must be lifted before the
  // next choice can get an answer.
  await mend(olga)

  await button(page, 'Ver los otros').click()
  await page.getByRole('radio', { name: /15% de descuento/ }).click()
  await button(page, 'Elegir este premio').click()
  await button(page, 'Sí, lo quiero').click()
  // The first choice was granted although its answer got lost. Asking for 15% afterwards therefore
  // brings up the 50.000 prize, and no second one.
  await expect(heading(page, /Tienes .*50\.000 de descuento/)).toBeVisible()
  // The sheet's ground, which closes it too, fades away.
  await expect(button(page, 'Cerrar')).toHaveCount(1)
  await button(page, 'Cerrar').click()
  await expect(choice(page)).toBeHidden()
})

test('the wheel shows its prize at once, although the server’s list lags behind', async ({ page }) => {
  await openBenefits(page, await createPerson('irene'))
  await wheel(page).click()
  await button(page, 'Girar la rueda').click()
  await expect(heading(page, 'Ganaste un descuento')).toBeVisible()
  await button(page, 'Ver cómo usarlo').click()
  await expect(heading(page, 'Tienes 15% de descuento')).toBeVisible()
  await button(page, 'Cerrar').click()
  // The wheel is gone but the choice of prizes stays: spinning uses up only the wheel's own offer.
  await expect(wheel(page)).toBeHidden()
  await expect(choice(page)).toBeVisible()
  await button(page, 'Volver').click()
  await expectHome(page)
  // The home has to show the prize too, and no longer offer the wheel. The prize may appear there
  // more than once, so the first is enough.
  await expect(page.getByText('15% de descuento').first()).toBeVisible()
  await expect(wheel(page)).toBeHidden()
})

test('a wheel whose prize is refused stops without one, and can be spun again', async ({ page }) => {
  await openBenefits(page, await createPerson('samuel'))
  await wheel(page).click()
  await button(page, 'Girar la rueda').click()
  await expect(page.getByText('No pudimos confirmar tu premio')).toBeVisible()
  // After a refusal the button must come back to life, and the wheel must still be offered on the
  // page behind.
  await expect(button(page, 'Girar la rueda')).toBeEnabled()
  await button(page, 'Volver').click()
  await expect(wheel(page)).toBeVisible()
})
