import { fadeIn, fadeOut, heightAt, isExpandedAt, transitionOf } from './seasonalHero'

test.each([
  [undefined, 0],
  [-20, 0],
  [50, 0.5],
  [100, 1],
  [500, 1],
])('scrolled by %s, the banner is collapsed by %s', (scroll, expected) => {
  expect(transitionOf(scroll, 100, false)).toBe(expected)
  expect(transitionOf(scroll, 100, true)).toBe(1)
})

test.each([
  [-30, 230],
  [0, 200],
  [60, 140],
  [104, 96],
  [900, 96],
])('scrolled by %i, the banner is %i high', (scroll, expected) => expect(heightAt(scroll, 200, 96)).toBe(expected))

test('what it says expanded is gone before what it says collapsed is there', () => {
  expect([isExpandedAt(0.39), isExpandedAt(0.4)]).toEqual([true, false])
  expect([0, 0.25, 0.5, 1].map((at) => fadeOut(at, 0.5))).toEqual([1, 0.5, 0, 0])
  expect([0, 0.5, 0.75, 1].map((at) => fadeIn(at, 0.5))).toEqual([0, 0, 0.5, 1])
})
