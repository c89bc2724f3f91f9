// Gathers the Spanish of all libraries by namespace; each file is evaluated when a screen first asks for its namespace.
// A key that two libraries fill differently stops the build.
import { globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, relative } from 'node:path'

const target = 'apps/kuvomobile/feature-main/src/generated/texts.ts'
/**
 * Sorted, so that the generated file does not depend on the order in which the disk lists them.
 */
const files = globSync('{apps,libs}/**/src/**/texts.es.json', { exclude: ['**/node_modules/**'] }).sort()

type Texts = { [key: string]: string | Texts }
const owners = new Map<string, string>()
const faults: string[] = []
/**
 * Records which file owns each leaf under its dotted path: `{ a: { b: 'x' } }` becomes `a.b`.
 * Arrays count as leaves, and a second owner is a fault whatever its text.
 */
function check(texts: Texts, path: string, file: string) {
  for (const [key, value] of Object.entries(texts)) {
    const full = `${path}${key}`
    if (typeof value === 'object' && !Array.isArray(value)) check(value, `${full}.`, file)
    else if (owners.has(full)) faults.push(`"${full}" stands in ${owners.get(full)} and in ${file}`)
    else owners.set(full, file)
  }
}

function parse(file: string): Texts {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch (error) {
    // A file that cannot be parsed counts as empty from here, so the others are still checked and
    // all faults are printed together.
    faults.push(`${file}: ${error}`)
    return {}
  }
}

const filesOf = new Map<string, string[]>()
for (const file of files) {
  const texts = parse(file)
  check(texts, '', file)
  for (const namespace of Object.keys(texts)) filesOf.set(namespace, [...(filesOf.get(namespace) ?? []), file])
}
// Nothing has been written yet, so an earlier generated file stays as it was.
if (faults.length > 0) {
  console.error(faults.join('\n'))
  process.exit(1)
}

/**
 * `require` resolves from the generated file, hence the path relative to its folder.
 */
const read = (namespace: string, file: string) =>
  `require('${relative(dirname(target), file)}')[${JSON.stringify(namespace)}]`
const getters = [...filesOf].map(([namespace, owners]) => {
  const parts = owners.map((file) => read(namespace, file)).join(', ')
  const name = JSON.stringify(namespace)
  // The requires run at the first read of a namespace; `known` answers the later ones.
  return `  get ${name}() { return (known[${name}] ??= merged(${parts})) },`
})
mkdirSync(dirname(target), { recursive: true })
writeFileSync(
  target,
  `import { merged, type Texts } from '../translation/merged'

const known: Record<string, Texts> = {}
export const texts = {
${getters.join('\n')}
}
`,
)
