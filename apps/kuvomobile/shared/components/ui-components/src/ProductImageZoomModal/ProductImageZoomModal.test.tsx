/*
 * Renders the open zoom modal and checks its counter, its buttons and the closing callback through
 * the texts a user meets. The expected texts are Spanish, so the tests depend on those
 * translations being loaded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { ProductImageZoomModal } from './ProductImageZoomModal'

/**
 * Given up front because the provider holds back its children until it knows the insets, and no
 * native side reports them here.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, right: 0, bottom: 34, left: 0 } }
const onClose = jest.fn()

const open = (images: string[], initialIndex?: number) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ProductImageZoomModal isVisible images={images} initialIndex={initialIndex} onClose={onClose} />
    </SafeAreaProvider>,
  )

test('it begins with the picture that was pressed and closes by its cross', async () => {
  // The index counts from zero, so 1 opens the second picture and reads '2 de 2'.
  await open(['https://tienda.co/1.png', 'https://tienda.co/2.png'], 1)
  expect(screen.getByText('2 de 2')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Foto siguiente' })).toBeDisabled()
  await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }))
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('a single picture needs no counter', async () => {
  await open(['https://tienda.co/1.png'])
  expect(screen.queryByText('1 de 1')).toBeNull()
})
