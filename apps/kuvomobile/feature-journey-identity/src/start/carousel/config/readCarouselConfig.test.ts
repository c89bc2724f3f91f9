import { builtInConfig, readCarouselConfig } from './readCarouselConfig'

const [first] = builtInConfig.items
const slide = { ...first, id: 'remote', subheadline: 'Remota' }

test.each([
  ['nothing', undefined, 5, 6000],
  ['a text', 'on', 5, 6000],
  ['a list', [slide], 5, 6000],
  ['an object without slides', { autoRotationIntervalMs: 100 }, 5, 6000],
  ['no active slide', { items: [{ ...slide, active: false }], autoRotationIntervalMs: 4000 }, 5, 4000],
  ['some active slides', { items: [slide, { ...slide, active: false }] }, 1, 6000],
  ['slides that are broken', { items: [null, { id: 'x', active: true }, slide] }, 1, 6000],
  ['a time that would never let anybody read', { items: [slide], autoRotationIntervalMs: 0 }, 1, 6000],
])('the flag service answers %s', (_, answer, count, interval) => {
  const { items, autoRotationIntervalMs } = readCarouselConfig(answer)
  expect([items.length, autoRotationIntervalMs]).toEqual([count, interval])
})
