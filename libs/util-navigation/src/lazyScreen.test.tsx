import { act, render, screen } from '@testing-library/react-native'
import { Component, type ReactNode } from 'react'
import { Text } from 'react-native'
import { lazyScreen } from '.'

const door = { Purchases: ({ tab }: { tab: string }) => <Text>{`Compras ${tab}`}</Text> }

class ErrorPage extends Component<{ children: ReactNode }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })
  render() {
    return this.state.hasFailed ? <Text>Algo falló</Text> : this.props.children
  }
}

test('a screen is read at the first visit and stands at once at the next', async () => {
  const open = jest.fn(async () => door)
  const Purchases = lazyScreen(open, 'Purchases')
  expect(open).not.toHaveBeenCalled()
  const { unmount } = await render(<Purchases tab="activas" />)
  expect(await screen.findByText('Compras activas')).toBeOnTheScreen()
  await unmount()

  await render(<Purchases tab="pagadas" />)
  expect(screen.getByText('Compras pagadas')).toBeOnTheScreen()
  expect(open).toHaveBeenCalledTimes(1)
})

test('reading ahead without a connection answers so, and fails nobody', async () => {
  const open = jest.fn(async () => door).mockRejectedValueOnce(new Error('no connection'))
  const Purchases = lazyScreen(open, 'Purchases')
  expect(await Purchases.read()).toBe(false)
  expect(await Purchases.read()).toBe(true)
})

test('what could not be read leads to the error page, and the next visit tries again', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {})
  const Purchases = lazyScreen(jest.fn(async () => door).mockRejectedValueOnce(new Error('no connection')), 'Purchases')
  const visit = (number: number) => (
    <ErrorPage key={number}>
      <Purchases tab="activas" />
    </ErrorPage>
  )
  const { rerender } = await render(visit(1))
  expect(await screen.findByText('Algo falló')).toBeOnTheScreen()
  await act(() => rerender(visit(2)))
  expect(await screen.findByText('Compras activas')).toBeOnTheScreen()
  reported.mockRestore()
})
