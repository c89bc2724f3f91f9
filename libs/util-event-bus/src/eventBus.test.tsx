import { renderHook } from '@testing-library/react-native'
import { EventBusManager } from './EventBusManager'
import { useEventListener } from './useEventListener'

test('a mounted listener hears its events with the newest handler, and nothing afterwards', async () => {
  const heard: unknown[] = []
  const { rerender, unmount } = await renderHook(
    ({ mark }: { mark: string }) =>
      useEventListener(['paid', 'refused'], (payload, name) => heard.push([mark, name, payload])),
    { initialProps: { mark: 'first' } },
  )
  EventBusManager.emit('paid', 1)
  await rerender({ mark: 'second' })
  EventBusManager.emit('refused')
  EventBusManager.emit('other')
  await unmount()
  EventBusManager.emit('paid', 2)
  expect(heard).toEqual([
    ['first', 'paid', 1],
    ['second', 'refused', undefined],
  ])
})

test('a listener that stops another one disturbs nobody', () => {
  const heard: string[] = []
  const stopSecond = () => second()
  const first = EventBusManager.listen('end', () => {
    heard.push('first')
    stopSecond()
  })
  const second = EventBusManager.listen('end', () => heard.push('second'))
  EventBusManager.emit('end')
  EventBusManager.emit('end')
  first()
  expect(heard).toEqual(['first', 'second', 'first'])
})
