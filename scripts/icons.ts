// Writes the app's icons into libs/ui-icons: node scripts/icons.ts
// Their drawings come from the Phosphor set and, for what it lacks, from our own files in libs/ui-icons/drawn.
// A new icon is one line below.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

// The app's name → the set's name, where they differ.
const renamed = {
  add: 'plus',
  alert: 'warning-circle',
  'badge-bookmark': 'bookmark-simple',
  bag: 'handbag',
  'chevron-down': 'caret-down',
  'chevron-left': 'caret-left',
  'chevron-right': 'caret-right',
  'chevron-up': 'caret-up',
  close: 'x',
  'credit-card-alt': 'cardholder',
  description: 'file-text',
  distance: 'map-pin-line',
  download: 'download-simple',
  error: 'x-circle',
  'event-upcoming': 'calendar-dots',
  handbag: 'bag',
  'headset-mic': 'headset',
  'heart-broken': 'heart-break',
  home: 'house',
  left: 'arrow-left',
  less: 'minus',
  loader: 'circle-notch',
  'near-me': 'navigation-arrow',
  'page-info': 'article',
  payments: 'money',
  'photo-camera': 'camera',
  policy: 'shield-plus',
  rewards: 'gift',
  right: 'arrow-right',
  search: 'magnifying-glass',
  selfie: 'user-focus',
  'square-out': 'arrow-square-out',
  success: 'check-circle',
  upload: 'upload-simple',
  whatsapp: 'whatsapp-logo',
}

const named = `
  airplane armchair arrow-circle-up-right arrow-down arrow-line-down-left arrow-line-up-right arrow-up
  arrows-clockwise baby baby-carriage bank barricade basket bell bicycle broadcast calendar-blank calendar-check car
  cards chart-line-up chat-circle-dots check clock clock-counter-clockwise coin coins confetti copy cowboy-hat
  credit-card crown-simple currency-circle-dollar desk device-mobile device-mobile-camera dots-three dress
  envelope-simple eye eye-closed eyeglasses fingerprint-simple flag game-controller gear-six gift globe graduation-cap
  guitar hair-dryer hand-coins headphones heart hourglass identification-card image images info key lego lightning
  lightning-slash lock magnifying-glass map-pin medal money-wavy monitor oven package paper-plane-tilt password pause
  paw-print pencil-simple percent piggy-bank puzzle-piece qr-code question receipt scan-smiley seal-check
  share-network shield-check shield-star shooting-star shopping-cart sliders-horizontal snowflake sort-ascending
  squares-four star star-four storefront sun-horizon swap t-shirt tag timer trash trophy truck user user-circle-check
  users volleyball wallet warning watch wifi-high wifi-slash
`

// Solid twins, named "<name>-filled": active tabs and marks that are on.
const filled = `
  bag check-circle hand-coins heart home piggy-bank seal-check shopping-cart star star-four user wallet
`

const own = `
  cedula-back cedula-front check-sm currency-exchange face-id kuvo-filled six-zero three-zero timer-fast unlocked-benefit
`

const words = (text: string) => text.trim().split(/\s+/)
const inSet = (name: string) => (renamed as Record<string, string>)[name] ?? name
const memberName = (name: string) => name.replace(/(?:^|-)(.)/g, (_, letter: string) => letter.toUpperCase())
const exportName = (name: string) => `${memberName(name).replace(/^./, (letter) => letter.toLowerCase())}Icon`
const fileOf = (weight: string, name: string) => `node_modules/@phosphor-icons/core/assets/${weight}/${name}.svg`

const root = join(import.meta.dirname, '..')
const target = join(root, 'libs/ui-icons/src/icons')

const sources = new Map<string, { file: string; kind: 'line' | 'solid' | 'own' }>()
for (const name of [...Object.keys(renamed), ...words(named)]) {
  sources.set(name, { file: fileOf('regular', inSet(name)), kind: 'line' })
}
for (const name of words(filled)) {
  sources.set(`${name}-filled`, { file: fileOf('fill', `${inSet(name)}-fill`), kind: 'solid' })
}
for (const name of words(own)) sources.set(name, { file: `libs/ui-icons/drawn/${name}.svg`, kind: 'own' })

const names = [...sources.keys()].sort()
const header = '// Made by scripts/icons.ts'
const write = (file: string, lines: string[]) => writeFileSync(join(target, file), `${[header, ...lines].join('\n')}\n`)

rmSync(target, { recursive: true, force: true })
mkdirSync(target, { recursive: true })

for (const name of names) {
  const { file, kind } = sources.get(name) as { file: string; kind: string }
  const svg = readFileSync(join(root, file), 'utf8')
  const path = [...svg.matchAll(/<path d="([^"]+)"\/>/g)].map(([, d]) => d).join('')
  if (!path || /<(?!\/?(svg|title|path)\b)/.test(svg)) throw new Error(`${file} holds more than paths`)
  const [opening, drawing] = [`export const ${exportName(name)} = ${kind}Icon(`, `'${path}'`]
  const isShort = opening.length + drawing.length < 120
  write(`${name}.ts`, [
    `import { ${kind}Icon } from '../drawIcon'`,
    '',
    ...(isShort ? [`${opening}${drawing})`] : [opening, `  ${drawing},`, ')']),
  ])
}

write('IconName.ts', [
  'export const IconName = {',
  ...names.map((name) => `  ${memberName(name)}: '${name}',`),
  '} as const',
  '',
  'export type IconName = (typeof IconName)[keyof typeof IconName]',
])

const key = (name: string) => (name.includes('-') ? `'${name}'` : name)
write('registry.ts', [
  ...names.map((name) => `import { ${exportName(name)} } from './${name}'`),
  '',
  '/** Every icon by its name. An icon is evaluated when it is first read. */',
  'export const ICON_REGISTRY = {',
  ...names.flatMap((name) => [`  get ${key(name)}() {`, `    return ${exportName(name)}`, '  },']),
  '}',
])

console.log(`${names.length} icons`)
