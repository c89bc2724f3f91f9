// Lays out a library in the house style: npm run new-library -- libs/util-dates
import { existsSync, mkdirSync, writeFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { layerOf } from './layers.ts'

const folders = process.argv.slice(2)
if (folders.length === 0) {
  console.error(
    'Say where the library goes, for example: npm run new-library -- apps/kuvomobile/feature-module-rewards',
  )
  process.exit(1)
}

for (const folder of folders.map((each) => each.replace(/\/$/, ''))) {
  const name = basename(folder)
  if (existsSync(folder)) throw new Error(`${folder} is there already`)
  if (layerOf(folder) < 0) throw new Error(`${folder} is in no layer; scripts/layers.ts lists them`)

  const write = (file: string, text: string) => {
    mkdirSync(join(folder, file, '..'), { recursive: true })
    writeFileSync(join(folder, file), text)
  }
  const isFeature = name.startsWith('feature-')
  const manifest = {
    name: `@kuvo/${name}`,
    version: '0.0.0',
    private: true,
    exports: './src/index.ts',
    ...(isFeature && { dependencies: { react: '19.3.0', 'react-native': '0.88.2' } }),
  }
  write('package.json', `${JSON.stringify(manifest, null, 2)}\n`)
  write(
    'src/index.ts',
    '// The library’s door: one `export { Name } from ./file` for each thing others may use.\nexport {}\n',
  )
  if (isFeature) write('src/texts.es.json', '{}\n')
  console.log(`${folder} is ready; npm install links it into the workspace`)
}
