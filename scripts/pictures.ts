// Draws large drawings once, at build time: on a phone, each line of a drawing is a view of its own.
import { createHash } from 'node:crypto'
import { existsSync, globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { dirname, join, resolve } from 'node:path'

// As wide as the widest phones.
const landscape = { file: 'libs/ui-icons/src/scenes/Landscape', component: 'Landscape', width: 430 }
const pictures = {
  'landscape-morning': { ...landscape, props: { hour: 'morning' } },
  'landscape-violet': { ...landscape, props: { hour: 'violet' } },
  'landscape-amber': { ...landscape, props: { hour: 'amber' } },
}
const densities = { '': 1, '@2x': 2, '@3x': 3 }
const target = 'libs/ui-icons/src/generated'

// Compiling them takes a second, so it is done only when a drawing or a colour changed.
const sources = globSync([
  'libs/ui-icons/src/{drawing,scenes}/*.tsx',
  'libs/ui-theme/src/base/*.ts',
  'scripts/pictures.ts',
])
const mark = createHash('sha1')
for (const file of sources.sort()) mark.update(readFileSync(file))
const drawn = join(target, 'drawn.txt')
const wanted = mark.digest('hex')
if (!existsSync(drawn) || readFileSync(drawn, 'utf8') !== wanted) await draw()

async function draw() {
  const [{ transformSync }, { Resvg }, { createElement }] = await Promise.all([
    import('@babel/core'),
    import('@resvg/resvg-js'),
    import('react'),
  ])
  const require = createRequire(import.meta.url)
  const { renderToStaticMarkup } = require('react-dom/server')
  const throughDoors = require('../apps/kuvomobile/app/throughDoors.cjs')
  // In a drawing's text, each of the phone's elements is the SVG element of the same name.
  const elements = new Proxy({}, { get: (_, name: string) => name.charAt(0).toLowerCase() + name.slice(1) })
  const modules = new Map<string, object>()

  function open(name: string, from: string): unknown {
    if (name === 'react-native-svg') return elements
    if (name.startsWith('@kuvo/')) {
      return new Proxy({}, { get: (_, part: string) => Reflect.get(read(throughDoors.behind(name, part)), part) })
    }
    return name.startsWith('.') ? read(resolve(dirname(from), name)) : require(name)
  }

  function read(path: string) {
    const known = modules.get(path)
    if (known) return known
    const file = ['.tsx', '.ts'].map((ending) => path + ending).find(existsSync) ?? path
    const { code } = transformSync(readFileSync(file, 'utf8'), { filename: file, presets: ['babel-preset-expo'] }) ?? {}
    const module = { exports: {} }
    modules.set(path, module.exports)
    new Function('require', 'module', 'exports', code ?? '')((name: string) => open(name, file), module, module.exports)
    return module.exports
  }

  mkdirSync(target, { recursive: true })
  for (const [name, { file, component, width, props }] of Object.entries(pictures)) {
    const text = renderToStaticMarkup(
      createElement(Reflect.get(read(resolve(file)), component), { xmlns: 'http://www.w3.org/2000/svg', ...props }),
    )
    for (const [ending, density] of Object.entries(densities)) {
      const image = new Resvg(text, { fitTo: { mode: 'width', value: width * density } }).render()
      writeFileSync(join(target, `${name}${ending}.png`), image.asPng())
    }
  }
  writeFileSync(drawn, wanted)
}
