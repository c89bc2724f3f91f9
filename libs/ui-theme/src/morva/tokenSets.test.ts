/*
 * Checks that sets and themes agree in their values where they should, without sharing one record.
 */
import { kuvoTheme } from '../theme/kuvoTheme'
import { DarkTheme } from './DarkTheme'
import { LightTheme } from './LightTheme'
import { KuvoV2Dark } from './sets/KuvoV2Dark'
import { KuvoV2Light } from './sets/KuvoV2Light'
import { MorvaDark } from './sets/MorvaDark'
import { MorvaLight } from './sets/MorvaLight'

test.each([
  [KuvoV2Light, KuvoV2Dark],
  [MorvaLight, MorvaDark],
])('sets of the same values are separate records', (light, dark) => {
  // Equal values alone would also pass for one shared object; the second check rules that out.
  expect(dark).toEqual(light)
  expect(dark).not.toBe(light)
})

test('both themes share their scales, and the root’s record reaches one step further', () => {
  // Colours are set aside because they are where the themes differ.
  const { color: _light, ...lightScales } = LightTheme
  const { color: _dark, ...darkScales } = DarkTheme
  expect(darkScales).toEqual(lightScales)
  expect([64 in LightTheme.spacing, 64 in kuvoTheme.spacing]).toEqual([false, true])
})
