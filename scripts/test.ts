// Every check, or those that are named: `npm test`, `npm run unit -- libs/utils`.
import { installChromium } from './chromium.ts'
import { runStep, type Step, steps } from './steps.ts'

const [named, ...extra] = process.argv.slice(2)
const chosen = named ? [named as Step] : (Object.keys(steps) as Step[])

for (const name of chosen) {
  if (name === 'walks') process.env.CHROMIUM = installChromium()
  const started = Date.now()
  const status = runStep(name, extra)
  console.log(`${status === 0 ? '✓' : '✗'} ${name}, ${((Date.now() - started) / 1000).toFixed(0)} s\n`)
  if (status !== 0) process.exit(status)
}
