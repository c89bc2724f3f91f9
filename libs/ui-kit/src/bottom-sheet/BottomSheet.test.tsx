import type PlatformSheet from '@gorhom/bottom-sheet'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { createRef, type ReactElement } from 'react'
import { BottomSheet, type BottomSheetProps } from '..'
import { useSheet } from './useSheet'

const buttons = () => screen.queryAllByRole('button').map((button) => button.props.testID)

test.each<[string, BottomSheetProps, string[]]>([
  ['no way out', {}, []],
  ['dismissible', { dismissible: true }, ['bottom-sheet-close-button']],
  ['a way back', { onBack: jest.fn(), testID: 'key' }, ['key-back-button']],
  ['a hidden header', { dismissible: true, onBack: jest.fn(), hideHeader: true }, []],
])('header buttons with %s', async (_case, props, expected) => {
  await render(<BottomSheet {...props} />)
  expect(buttons()).toEqual(expected)
})

test('the close button closes the sheet, unless the screen wants to be asked', async () => {
  const sheet = createRef<PlatformSheet>()
  const onCloseRequest = jest.fn()
  const { rerender } = await render(<BottomSheet ref={sheet} dismissible />)
  const close = jest.spyOn(sheet.current as PlatformSheet, 'close')

  await fireEvent.press(screen.getByTestId('bottom-sheet-close-button'))
  expect(close).toHaveBeenCalledTimes(1)

  await rerender(<BottomSheet ref={sheet} dismissible onCloseRequest={onCloseRequest} />)
  await fireEvent.press(screen.getByTestId('bottom-sheet-close-button'))
  expect(onCloseRequest).toHaveBeenCalledTimes(1)
  expect(close).toHaveBeenCalledTimes(1)
})

test('a tap beside the sheet closes it once it has risen: before, it belongs to the press that opened it', async () => {
  const onCloseRequest = jest.fn()
  const behaviour = { closeSheet: () => {}, isDraggedByDefault: false }
  const { result } = await renderHook(() =>
    useSheet({ dismissible: true, showBackdrop: true, onCloseRequest }, behaviour),
  )
  const tapBeside = async () => {
    const backdrop = { animatedIndex: { get: () => 0 }, animatedPosition: { get: () => 0 } }
    const { unmount } = await render(result.current.backdropComponent?.(backdrop as never) as ReactElement)
    await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }))
    await unmount()
  }
  await tapBeside()
  expect(onCloseRequest).not.toHaveBeenCalled()
  await act(() => result.current.onChange(0, 0, 0 as never))
  await tapBeside()
  expect(onCloseRequest).toHaveBeenCalledTimes(1)
})
