import { globSync, readFileSync } from 'node:fs'
import { merged, type Texts } from './merged'

const root = `${__dirname}/../../../../..`
const sources = (pattern: string) =>
  globSync(`{apps,libs}/**/src/**/${pattern}`, { cwd: root, exclude: ['**/node_modules/**'] })
const read = (file: string) => readFileSync(`${root}/${file}`, 'utf8')

const files: Record<string, Texts>[] = sources('texts.es.json').map((file) => JSON.parse(read(file)))

function has(namespace: string, path: string) {
  const texts = merged(...files.map((file) => file[namespace] ?? {}))
  const names = path.split('.')
  const last = names.pop() ?? ''
  const branch = names.reduce<Texts | undefined>((level, name) => level?.[name] as Texts | undefined, texts)
  return [last, `${last}_other`].some((name) => branch?.[name] !== undefined)
}

// Either where texts come from, or a use: t('key'), t(isOpen ? 'one' : 'other').
const declarationOrUse = /useTranslation\('([^']+)'(?:,\s*\{\s*keyPrefix(?:: )?([^}]*?),?\s*\})?|\bt\(([^(),]+)/g

/** The keys that a source asks for in plain words; keys and prefixes made at run time are left out. */
function* keysIn(source: string) {
  let namespace: string | undefined
  let prefix = ''
  for (const [, declared, keyPrefix, argument] of source.matchAll(declarationOrUse)) {
    if (declared) {
      // Empty: a prefix that the component is given.
      const isPlain = keyPrefix === undefined || /^'[^']+'$/.test(keyPrefix)
      namespace = isPlain ? declared : undefined
      prefix = keyPrefix ? `${keyPrefix.slice(1, -1)}.` : ''
    } else if (namespace && argument) {
      for (const [, key] of argument.matchAll(/(?:^\s*|[?:]\s*)'([^']+)'/g))
        yield [namespace, `${prefix}${key}`] as const
    }
  }
}

test('every text that a screen asks for exists', () => {
  const asked = sources('*.tsx')
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => [...keysIn(read(file))].map(([namespace, key]) => ({ file, namespace, key })))
  expect(asked.length).toBeGreaterThan(100)
  expect(asked.filter(({ namespace, key }) => !has(namespace, key))).toEqual([])
})
