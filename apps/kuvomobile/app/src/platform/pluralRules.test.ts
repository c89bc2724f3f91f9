const counts = [0, 1, -1, 1.5, 2, 21, 999_999, 1_000_000, 1_000_001, 1_500_000, 1_000_000.5, 2_000_000, 1e9]

test('counted texts read on a phone as Spanish has them', () => {
  const full = new Intl.PluralRules('es')
  require('./pluralRules')
  const own = new Intl.PluralRules('es')
  expect(own).not.toBeInstanceOf(full.constructor)
  expect(counts.map((count) => [count, own.select(count)])).toEqual(counts.map((count) => [count, full.select(count)]))
})
