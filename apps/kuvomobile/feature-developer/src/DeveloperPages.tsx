import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentType, lazy, Suspense } from 'react'
import { ScrollView } from 'react-native'

// Each page is a bundle of its own: one that doesn't compile leaves the others alone.
const pages: Record<string, ComponentType> = {
  'ui-kit': lazy(() => import('./gallery/ui-kit')),
  icons: lazy(() => import('./gallery/icons')),
  morva: lazy(() => import('./gallery/morva')),
  'morva-legacy': lazy(() => import('./gallery/morva-legacy')),
  'ui-components': lazy(() => import('./gallery/ui-components')),
  'ota-updates': lazy(() => import('./gallery/ota-updates')),
}

/** In a browser at /developer: the galleries of all component families. */
export function DeveloperPages() {
  const styles = useStyles()
  const Page = pages[globalThis.location?.pathname.split('/')[2] ?? '']
  return (
    <Suspense>
      <ScrollView style={styles.page}>
        {Page ? (
          <Page />
        ) : (
          Object.keys(pages).map((name) => (
            <Text.Body
              key={name}
              variant="large"
              style={styles.link}
              onPress={() => location.assign(`/developer/${name}`)}
            >
              {name}
            </Text.Body>
          ))
        )}
      </ScrollView>
    </Suspense>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  link: { paddingHorizontal: 24, paddingTop: 24 },
}))
