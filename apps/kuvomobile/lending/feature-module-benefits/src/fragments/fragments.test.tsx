/*
 * Checks the small parts that the benefit pages lean on: the fall from particular texts to general
 * ones, the percentage of progress, and what a press on the terms link opens.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'
import { getProgress } from './getProgress'
import { TermsConditionsLink } from './TermsConditionsLink'

test('a combination without words of its own takes the general ones', async () => {
  // One part of this key is empty, as the two dots show, so no words are found under it and
  // `apply` has to come from `included`.
  const own = `direct.${toKebabCase('credit_line_increase')}.eligible..transactions`
  const { result } = await renderHook(() => useBenefitTexts(own, 'included'))
  expect(result.current('apply')).toBe('Aplican')
})

test('progress is told as it is', () => {
  // 5 of 4 stays 125. A target of 0 or none gives 0, where plain division would give Infinity or
  // NaN.
  const cases = [[3, 4], [5, 4], [0, 4], [3, 0], [1]] as const
  expect(cases.map(([current, target]) => getProgress(current, target))).toEqual([75, 125, 0, 0, 0])
})

test.each([
  [undefined, [expect.stringContaining('http')]],
  ['https://kuvo.example/otros', ['https://kuvo.example/otros']],
  ['', []],
])('the terms at %p', async (customUrl, opened) => {
  // The spy is reset because its calls would otherwise carry over from the row before.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue()
  await render(<TermsConditionsLink customUrl={customUrl} />)
  await fireEvent.press(screen.getByRole('link', { name: 'términos y condiciones' }))
  // Flattening the calls leaves a plain list of addresses, so this also fails if one press opens
  // something twice.
  expect(openURL.mock.calls.flat()).toEqual(opened)
})
