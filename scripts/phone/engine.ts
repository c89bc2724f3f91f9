// Phones run the app on a script engine of their own. `npm run lint` looks through the code for what it lacks; walks
// take it away from the browser, and those through the phones' bundles from Node.
import { globSync, readFileSync } from 'node:fs'

export const lacking = [
  'Array.prototype.toSorted',
  'Uint8Array.prototype.toSorted',
  'Array.fromAsync',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
]

/** Runs where it is sent as text, so it uses nothing from around it. */
export function forget(names: string[]) {
  for (const name of names) {
    const path = name.split('.')
    const last = path.pop() as string
    // biome-ignore lint/suspicious/noExplicitAny: any built-in object
    let owner = path.reduce<any>((object, key) => object[key], globalThis)
    // Typed arrays share theirs.
    while (owner && !Object.hasOwn(owner, last)) owner = Object.getPrototypeOf(owner)
    if (owner) delete owner[last]
  }
}

if (import.meta.main) {
  // A method is known by its own name, whatever it is called on.
  const words = lacking.map((name) => name.replace(/^.*\.prototype/, '').replaceAll('.', '\\.'))
  const used = new RegExp(`(${words.join('|')})\\b`)
  const files = globSync('{apps/kuvomobile,libs}/**/src/**/*.{ts,tsx}', { exclude: ['**/node_modules/**'] })
  for (const file of files) {
    if (/\.(test|web)\.|util-fake-server/.test(file)) continue
    for (const [index, line] of readFileSync(file, 'utf8').split('\n').entries()) {
      const found = used.exec(line)?.[0]
      if (!found) continue
      console.error(`${file}:${index + 1}: the phones' script engine has no ${found}`)
      process.exitCode = 1
    }
  }
}
