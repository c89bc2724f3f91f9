/*
 * Opens the benefits dialog from its button, within the modal provider that it needs, and checks
 * what it lists, where its link leads and that it closes. Both tests share one opening step, with
 * a full record or none.
 */
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { BenefitsTermsAndConditions } from './BenefitsTermsAndConditions'

const terms = {
  title: 'Beneficios',
  termsAndConditionsUrl: 'https://kuvo.example/terminos',
  benefits: [
    { type: 'INTEREST', title: 'Sin intereses', description: 'Hasta 12 cuotas' },
    { type: 'SHIPPING', title: 'Envío gratis', description: 'En todo el país' },
  ],
}

async function open(record: typeof terms | null) {
  await render(
    <ModalProvider>
      <BenefitsTermsAndConditions benefitsTermsAndConditions={record} excludedBenefitTypes={['SHIPPING']} />
    </ModalProvider>,
  )
  // The label isn't shown here, so the button is found by its accessible name.
  await fireEvent.press(screen.getByRole('button', { name: 'Ver condiciones' }))
}

test('the dialog lists the benefits that count, links to the full terms and closes', async () => {
  // Linking is mocked, so the press leaves the test without opening anything.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  await open(terms)
  expect(screen.getByText('Sin intereses')).toBeOnTheScreen()
  // Its type is SHIPPING, which the opening step excludes.
  expect(screen.queryByText('Envío gratis')).toBeNull()

  await fireEvent.press(screen.getByText(terms.termsAndConditionsUrl))
  expect(openURL).toHaveBeenCalledWith(terms.termsAndConditionsUrl)

  await fireEvent.press(screen.getByText('Entendido'))
  expect(screen.queryByText('Sin intereses')).toBeNull()
})

test('an offer without a record still opens a dialog that closes', async () => {
  // Without a record there is no title, address or benefit, but the closing button must remain.
  await open(null)
  await fireEvent.press(screen.getByText('Entendido'))
  expect(screen.queryByText('Entendido')).toBeNull()
})
