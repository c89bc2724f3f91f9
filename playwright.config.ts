import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium.ts'
import { walkPorts } from './scripts/steps.ts'

const web = `http://127.0.0.1:${walkPorts.web}`
const sandbox = `http://127.0.0.1:${walkPorts.sandbox}`

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // A walk takes seconds; on a busy machine it may take long, and still be right.
  timeout: 150_000,
  // Where all processors are taken, a page alone may need twenty seconds.
  expect: { timeout: 45_000 },
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 2 : 0,
  use: {
    // What never comes ends a walk sooner.
    actionTimeout: 90_000,
    baseURL: web,
    viewport: { width: 390, height: 844 },
    locale: 'es-CO',
    timezoneId: 'America/Bogota',
    // Where a failed walk is walked again, only then is it worth recording.
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
    launchOptions: { executablePath: findChromium(), args: ['--use-fake-device-for-media-stream'] },
  },
  // With KUVO_WEB they walk through an app that runs already.
  webServer: process.env.KUVO_WEB
    ? undefined
    : [
        {
          command: 'exec node apps/sandbox/src/main.ts',
          env: { PORT: String(walkPorts.sandbox) },
          url: `${sandbox}/people`,
        },
        { command: `exec node scripts/serve.ts dist/web ${walkPorts.web}`, url: web },
      ],
})
