import { buildColorInterpolationRanges } from './buildColorInterpolationRanges'

const [a, b, c] = ['#AAAAAA', '#BBBBBB', '#CCCCCC']

test.each([
  ['three slides wrap at both ends', [a, b, c], [-1, 0, 1, 2, 3], [c, a, b, c, a]],
  ['one slide has one colour', [a], [0, 1], [a, a]],
  ['without a usable colour it is brand blue', ['blue'], [0, 1], ['#1C67D8', '#1C67D8']],
])('%s', (_, colors, inputRange, outputColors) => {
  const slides = colors.map((bgColor) => ({ bgColor }))
  expect(buildColorInterpolationRanges(slides)).toEqual({ inputRange, outputColors })
})
