import { createSheetRegistry } from './registry'

test('a sheet counts as open until the code closes it', () => {
  const { open, close, isOpen } = createSheetRegistry()
  const seen: string[] = []
  // Like the platform’s sheet: `onChange` hears of the end, whoever brought it about.
  const sheet = (id: string) => ({
    current: {
      present: () => seen.push(`${id} shown`),
      dismiss: () => seen.push(`${id} closed ${isOpen(id) ? 'by hand' : 'by the code'}`),
    },
  })
  const [account, help] = [sheet('account'), sheet('help')]
  open('account', account)
  open('help', help)

  help.current.dismiss()
  expect(isOpen('help')).toBe(true)
  close('account', account)

  expect(seen).toEqual(['account shown', 'help shown', 'help closed by hand', 'account closed by the code'])
  expect([isOpen('account'), isOpen('help')]).toEqual([false, true])
})
