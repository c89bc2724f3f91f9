// How the app's start compares with the smallest app on the same runtime: `npm run bench`.
// Both web builds run in Chromium with the processor slowed six times, in turn; medians count.
import { type ChildProcess, spawn, spawnSync } from 'node:child_process'
import { globSync, statSync } from 'node:fs'
import { type Browser, chromium } from '@playwright/test'
import { installChromium } from './chromium.ts'

const runs = Number(process.argv[2] ?? 7)
const slowdown = 6
const sandboxPort = 4192

interface Contestant {
  name: string
  folder: string
  port: number
  /** What to touch on the first screen, and the words with which it answers. */
  touch: string
  answer: string
}

const floor: Contestant = { name: 'floor', folder: 'apps/bench-floor', port: 8192, touch: 'Hola', answer: 'Listo' }
const kuvo: Contestant = {
  name: 'kuvo',
  folder: 'apps/kuvomobile/app',
  port: 8193,
  touch: 'Ya tengo cuenta',
  answer: 'Continuar',
}
const contestants = [floor, kuvo]

const helpers: ChildProcess[] = []
process.on('exit', () => {
  for (const helper of helpers) helper.kill()
})

const env = { ...process.env, EXPO_PUBLIC_SANDBOX_URL: `http://127.0.0.1:${sandboxPort}` }
for (const { name, folder, port } of contestants) {
  const output = `${process.cwd()}/dist/bench/${name}`
  const build = ['export', '--output-dir', output, '--platform', 'web', '--platform', 'android']
  if (spawnSync('expo', build, { cwd: folder, env, stdio: 'inherit' }).status !== 0) process.exit(1)
  helpers.push(spawn('node', ['scripts/serve.ts', `dist/bench/${name}`, String(port)]))
}
helpers.push(spawn('node', ['apps/sandbox/src/main.ts'], { env: { ...env, PORT: String(sandboxPort) } }))
await new Promise((resolve) => setTimeout(resolve, 2000))

const browser = await chromium.launch({ executablePath: installChromium() })
const measured = new Map(contestants.map((contestant) => [contestant, [] as Measurement[]]))
for (let run = 0; run < runs; run++) {
  for (const [contestant, results] of measured) results.push(await measure(browser, contestant))
}
await browser.close()

const row = (contestant: Contestant) => {
  const results = measured.get(contestant) ?? []
  return {
    'start, ms': median(results.map(({ start }) => start)),
    'memory, MB': median(results.map(({ memory }) => memory)),
    'Android bytecode, MB': bytecode(contestant),
  }
}
const table = { floor: row(floor), kuvo: row(kuvo) }
const ratio = (key: keyof ReturnType<typeof row>) => Number((table.kuvo[key] / table.floor[key]).toFixed(2))
const keys = Object.keys(table.kuvo) as (keyof ReturnType<typeof row>)[]
console.table({ ...table, ratio: Object.fromEntries(keys.map((key) => [key, ratio(key)])) })
console.log('The aim: the start within 1.5 times the floor, memory within 2 times.')
process.exit()

interface Measurement {
  start: number
  memory: number
}

async function measure(browser: Browser, { port, touch, answer }: Contestant): Promise<Measurement> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  // While a browser is driven from outside, a single log line takes up to half a second in a large script. It takes
  // nobody else any time.
  await page.addInitScript(() => {
    console.log = () => {}
  })
  const started = performance.now()
  await page.goto(`http://127.0.0.1:${port}`, { waitUntil: 'commit' })
  await page.getByText(touch, { exact: true }).click()
  await page.getByText(answer, { exact: true }).waitFor()
  const start = performance.now() - started

  await session.send('HeapProfiler.collectGarbage')
  const { metrics } = await session.send('Performance.enable').then(() => session.send('Performance.getMetrics'))
  const memory = (metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0) / 1e6
  await context.close()
  return { start, memory }
}

function median(values: number[]) {
  const sorted = values.toSorted((a, b) => a - b)
  return Number((sorted[Math.floor(sorted.length / 2)] ?? 0).toFixed(1))
}

function bytecode({ name }: Contestant) {
  const files = globSync(`dist/bench/${name}/_expo/static/js/android/**/*.hbc`)
  return Number((files.reduce((sum, file) => sum + statSync(file).size, 0) / 1e6).toFixed(2))
}
