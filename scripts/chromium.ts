// The Chromium that the walks and the bench drive: one that is there already, or the system's package.
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const macs = ['Chromium', 'Google Chrome'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`)

export function findChromium(): string | undefined {
  const folders = process.env.PATH?.split(delimiter) ?? []
  const onPath = folders.flatMap((folder: string) => names.map((name) => join(folder, name)))
  return [process.env.CHROMIUM, ...onPath, ...macs].find((path) => path && existsSync(path))
}

export function installChromium() {
  const known = findChromium()
  if (known) return known
  if (process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0) {
    console.log('Installing Chromium with apt-get')
    spawnSync('apt-get update -qq && apt-get install -y -qq chromium', { shell: true, stdio: 'inherit' })
  }
  const installed = findChromium()
  if (!installed) {
    console.error('The browser walks need Chromium: install it, or say where it is with CHROMIUM=/path/to/chromium.')
    process.exit(1)
  }
  return installed
}
