import { areRoutesInStack } from './areRoutesInStack'

const holding = (...names: string[]) => ({ routes: names.map((name) => ({ name })) })
const tabs = {
  routes: [
    { name: 'HOME' },
    { name: 'SHOP', state: { routes: [{ name: 'FRONT' }, { name: 'PRODUCT', state: holding('DEEPER') }] } },
  ],
}

test.each([
  [['PRODUCT'], true],
  [['OTHER', 'FRONT'], true],
  [['SHOP'], false],
  [['DEEPER'], false],
  [[], false],
])('%j is open in a tab: %s', (names, expected) => expect(areRoutesInStack(tabs, names)).toBe(expected))
