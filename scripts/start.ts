// The sandbox and the app in a browser; when one ends, so does the other.
import { spawn } from 'node:child_process'
import { readFileSync, watch } from 'node:fs'
import { freePort } from './ports.ts'
import { runStep } from './steps.ts'

if ((await runStep('generate')) !== 0) process.exit(1)

const sandboxPort = await freePort(4000)
const appPort = await freePort(8081)
const sandbox = `http://127.0.0.1:${sandboxPort}`
const app = `http://localhost:${appPort}`

const backend = spawn(
  'node',
  ['--watch-path=apps/sandbox/src', '--watch-preserve-output', 'apps/sandbox/src/main.ts'],
  {
    env: { ...process.env, PORT: String(sandboxPort) },
    stdio: 'inherit',
  },
)
// Into a pipe Expo writes neither its menu nor the code for a phone.
const expo = spawn('expo', ['start', '--web', '--port', String(appPort)], {
  cwd: 'apps/kuvomobile/app',
  env: { EXPO_PUBLIC_SANDBOX_URL: sandbox, EXPO_NO_DEPENDENCY_VALIDATION: '1', FORCE_COLOR: '1', ...process.env },
  stdio: ['ignore', 'pipe', 'inherit'],
})
expo.stdout.pipe(process.stdout)

function stop() {
  backend.kill()
  expo.kill()
  process.exit()
}
for (const part of [backend, expo]) part.on('exit', stop)
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop)

// A changed text, schema or document is generated anew while the app runs.
let due: NodeJS.Timeout | undefined
for (const folder of ['apps', 'libs']) {
  watch(folder, { recursive: true }, (_event, file) => {
    if (!file || /node_modules|generated|dist/.test(file) || !concernsGenerator(`${folder}/${file}`)) return
    clearTimeout(due)
    due = setTimeout(generate, 300)
  })
}

async function generate() {
  if ((await runStep('generate')) === 0) console.log('Texts and documents are up to date')
}

function concernsGenerator(file: string) {
  if (/(\.graphql|texts\.es\.json)$/.test(file)) return true
  if (!/\.tsx?$/.test(file)) return false
  try {
    return readFileSync(file, 'utf8').includes('gql(`')
  } catch {
    return false
  }
}

await answerOf(`${app}/status`)
const people: { nationalId: string; password?: string; name: string; about: string }[] = await (
  await answerOf(`${sandbox}/people`)
).json()
// The addresses come last, where the eye is after so many people.
console.log(`
Log in as:
${people
  .map((one) => `  ${one.nationalId}  ${one.password ?? 'by code  '}  ${one.name}: ${one.about}`)
  .sort()
  .join('\n')}

The app:                  ${app} (the first time, its page takes up to a minute)
Codes, links and faults:  ${sandbox}/inbox

Ctrl+C ends both.
`)

async function answerOf(address: string): Promise<Response> {
  const answer = await fetch(address).catch(() => undefined)
  if (answer?.ok) return answer
  await new Promise((resolve) => setTimeout(resolve, 200))
  return answerOf(address)
}
