// Every check, or the one that is named: `npm test`, `npm run unit -- libs/utils`.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync, openSync, readFileSync } from 'node:fs'
import { constants, setPriority } from 'node:os'
import { installChromium } from './chromium.ts'
import { freePort } from './ports.ts'
import { runStep, type Step } from './steps.ts'

const [named, ...extra] = process.argv.slice(2)

// Found before anything is built: the web build knows its sandbox's address.
process.env.WALK_PORT ??= String(await freePort(8191, [30, 1000]))

await check('generate')
if (!named) await checkAll()
// They go through the web build, which would otherwise be an old one.
if (named === 'walks') await check('bundle:web')
if (named && named !== 'generate') await check(named as Step, extra)

async function check(name: Step, extra?: string[]) {
  if (name === 'walks') process.env.CHROMIUM = installChromium()
  const started = Date.now()
  conclude(name, await runStep(name, extra), started)
}

function conclude(name: Step, status: number, started: number) {
  console.log(`${status === 0 ? '✓' : '✗'} ${name}, ${((Date.now() - started) / 1000).toFixed(0)} s\n`)
  if (status === 0) return
  if (name === 'lint') console.log('`npm run fix` mends format, order of imports and declared dependencies.\n')
  process.exit(status)
}

/** The phones' bundles take longest: they are made beside the others, which go first where the processor is short. */
async function checkAll() {
  const started = Date.now()
  mkdirSync('dist', { recursive: true })
  const output = openSync('dist/phones.log', 'w')
  const phones = spawn('node', ['scripts/steps.ts', 'bundle:phones'], { stdio: ['ignore', output, output] })
  const phonesEnd = once(phones, 'exit')
  if (phones.pid) setPriority(phones.pid, constants.priority.PRIORITY_LOW)
  process.on('exit', () => phones.kill())

  for (const name of ['types', 'lint', 'unit', 'bundle:web', 'walks'] as const) await check(name)
  const [status] = await phonesEnd
  console.log(readFileSync('dist/phones.log', 'utf8'))
  conclude('bundle:phones', status, started)
}
