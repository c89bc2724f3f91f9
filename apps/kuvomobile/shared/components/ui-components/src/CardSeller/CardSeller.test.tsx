/*
 * Checks when a seller card shows its top-seller distinction and that pressing it opens an
 * explanation. The main card and the separate strip use different test IDs, and the close button's
 * presence tells whether the dialog is open.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { CardSeller } from './CardSeller'

/**
 * Verified in each test that uses it, so only the top-seller flag varies.
 */
const seller = { logoImage: '', storeName: 'Casa Guadua', isVerified: true, onNavigateToMerchant: jest.fn() }

test('a top seller explains itself until it is closed', async () => {
  await render(<CardSeller.Main {...seller} isTopSeller />)
  expect(screen.queryByTestId('card-seller-main-modal-close-button')).toBeNull()
  await fireEvent.press(screen.getByTestId('card-seller-main-is-top-button'))
  await fireEvent.press(screen.getByTestId('card-seller-main-modal-close-button'))
  expect(screen.queryByTestId('card-seller-main-modal-close-button')).toBeNull()
})

test('a verified store without the distinction shows the mark alone', async () => {
  await render(<CardSeller.Main {...seller} isTopSeller={false} />)
  expect(screen.getByTestId('icon-seal-check-filled')).toBeOnTheScreen()
  expect(screen.queryByTestId('card-seller-main-is-top-button')).toBeNull()
})

test('the strip alone opens the same explanation, with or without a listener', async () => {
  const onPress = jest.fn()
  const { rerender } = await render(<CardSeller.Top onPress={onPress} />)
  await fireEvent.press(screen.getByTestId('card-seller-top-container'))
  expect(onPress).toHaveBeenCalledTimes(1)
  // Closed here so that the last check can only see a dialog opened by the second press.
  await fireEvent.press(screen.getByTestId('card-seller-top-modal-close-button'))

  // No listener this time: the strip must open its dialog by itself.
  await rerender(<CardSeller.Top variant="transparent" />)
  await fireEvent.press(screen.getByTestId('card-seller-top-container'))
  expect(screen.getByTestId('card-seller-top-modal-close-button')).toBeOnTheScreen()
})
