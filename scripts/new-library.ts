// Lays out a library in the house style: npm run new-library -- apps/kuvomobile/feature-module-rewards
import { existsSync, mkdirSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { declareDependencies } from './fix.ts'
import { layerOf } from './layers.ts'

const folders = process.argv.slice(2).map((folder) => folder.replace(/\/$/, ''))
if (folders.length === 0) {
  console.error('Say where it goes: npm run new-library -- apps/kuvomobile/feature-module-rewards')
  process.exit(1)
}

for (const folder of folders) {
  if (existsSync(folder)) throw new Error(`${folder} is there already`)
  if (layerOf(folder) < 0) throw new Error(`${folder} is in no layer; scripts/layers.ts lists them`)
  const name = basename(folder)
  const files = { ...plain(name), ...(name.startsWith('feature-') && feature(name)) }
  for (const [file, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, file)), { recursive: true })
    writeFileSync(join(folder, file), text)
  }
  console.log(`${folder} is ready`)
}
declareDependencies()

function plain(name: string) {
  const manifest = { name: `@kuvo/${name}`, version: '0.0.0', private: true, exports: './src/index.ts' }
  return {
    'package.json': `${JSON.stringify(manifest, null, 2)}\n`,
    'src/index.ts':
      "// The library's door: one `export { Name } from './Name'` for each thing that others may use.\nexport {}\n",
  }
}

/** A feature begins with one screen and its texts. */
function feature(name: string) {
  const [first = '', ...rest] = name.replace(/^feature-(module-|journey-)?/, '').split('-')
  const key = first + rest.map(capitalized).join('')
  const Name = capitalized(key)
  return {
    'src/index.ts': `export { ${Name}Screen } from './screens/${Name}/${Name}Screen'\n`,
    'src/texts.es.json': `${JSON.stringify({ [name]: { [key]: { title: Name } } }, null, 2)}\n`,
    [`src/screens/${Name}/${Name}Screen.tsx`]: `import { NavigationHeader } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

export function ${Name}Screen() {
  const { t } = useTranslation('${name}', { keyPrefix: '${key}' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()

  return (
    <SafeAreaView style={styles.page}>
      <NavigationHeader handleBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text.Title variant="screen" role="heading">
          {t('title')}
        </Text.Title>
      </ScrollView>
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { padding: theme.Spacing24, gap: theme.Spacing12 },
}))
`,
  }
}

function capitalized(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1)
}
