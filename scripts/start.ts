// The sandbox and the app in a browser; when one ends, so does the other.
import { spawn } from 'node:child_process'
import { readFileSync, watch } from 'node:fs'
import { runStep } from './steps.ts'

if (runStep('generate') !== 0) process.exit(1)

const sandbox = `http://127.0.0.1:${process.env.PORT ?? 4000}`
const parts = [
  spawn('node', ['--watch', '--watch-path=apps/sandbox/src', 'apps/sandbox/src/main.ts'], { stdio: 'inherit' }),
  spawn('expo', ['start', '--web'], { cwd: 'apps/kuvomobile/app', stdio: 'inherit' }),
]
function stop() {
  for (const part of parts) part.kill()
  process.exit()
}
for (const part of parts) part.on('exit', stop)
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop)

// A changed text, schema or document is generated anew while the app runs.
let due: NodeJS.Timeout | undefined
for (const folder of ['apps', 'libs']) {
  watch(folder, { recursive: true }, (_event, file) => {
    if (!file || /node_modules|generated|dist/.test(file) || !concernsGenerator(`${folder}/${file}`)) return
    clearTimeout(due)
    due = setTimeout(() => runStep('generate'), 300)
  })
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

await introducePeople()

async function introducePeople() {
  for (let tries = 0; tries < 100; tries++) {
    const answer = await fetch(`${sandbox}/people`).catch(() => undefined)
    if (answer?.ok) {
      const people: { name: string; nationalId: string; about: string }[] = await answer.json()
      console.log(`\nThe app: http://localhost:8081\nCodes, links and faults: ${sandbox}/inbox\n\nLog in as:`)
      for (const { nationalId, name, about } of people) console.log(`  ${nationalId}  ${name}: ${about}`)
      return
    }
    await new Promise((resolve) => setTimeout(resolve, 200))
  }
}
