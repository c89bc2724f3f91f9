// Mends what can be mended of what `npm run lint` finds: format, order of imports, declared dependencies.
import { spawnSync } from 'node:child_process'
import { globSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'

const run = (command: string) => spawnSync(command, { shell: true, encoding: 'utf8' }).stdout
const read = (file: string) => JSON.parse(readFileSync(file, 'utf8'))

if (import.meta.main) mend()

export function mend() {
  run('biome check --write .')
  run('knip --fix --fix-type dependencies')
  declareDependencies()
}

/** What a library imports and its package.json lacks: ours as "*", others in the version that the rest uses. */
function declareDependencies() {
  const manifests = globSync('{apps,libs}/**/package.json', { exclude: ['**/node_modules/**', '**/dist/**'] })
  const versions = Object.assign({}, ...manifests.map((file) => read(file).dependencies))
  const faults = run('biome lint --reporter=github --max-diagnostics=none .')
  for (const [, name = '', file = ''] of faults.matchAll(/Dependency (\S+) isn't specified in (\S+package\.json)/g)) {
    const version = name.startsWith('@kuvo/') ? '*' : versions[name]
    if (!version) {
      console.log(`${name} is new here: npm install ${name} -w ${dirname(file)}`)
      continue
    }
    const manifest = read(file)
    const entries = Object.entries({ ...manifest.dependencies, [name]: version })
    const dependencies = Object.fromEntries(entries.sort(([one], [other]) => (one < other ? -1 : 1)))
    writeFileSync(file, `${JSON.stringify({ ...manifest, dependencies }, null, 2)}\n`)
  }
  process.exitCode = spawnSync('npm install --loglevel=error', { shell: true, stdio: 'inherit' }).status ?? 1
}
