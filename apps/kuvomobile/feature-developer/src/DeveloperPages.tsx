import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentType, Suspense } from 'react'
import { ScrollView } from 'react-native'
import { galleries } from './galleries'
import { Overview } from './Overview'

interface DeveloperPagesProps {
  /** The name of a gallery; without one, the overview. */
  page?: string
  onOpenPage: (page: string) => void
  onClose?: () => void
  /** Whose screens the app shows. */
  journey: string
  /** Galleries of libraries above this one. */
  moreGalleries?: Record<string, ComponentType>
}

/** Flags, sent events, facts of the session and the galleries of all component families. */
export function DeveloperPages({ page = '', onOpenPage, onClose, journey, moreGalleries }: DeveloperPagesProps) {
  const styles = useStyles()
  const all = { ...galleries, ...moreGalleries }
  const Gallery = all[page]
  return (
    <Suspense>
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        {Gallery ? (
          <Gallery />
        ) : (
          <Overview journey={journey} galleries={Object.keys(all)} onOpenGallery={onOpenPage} onClose={onClose} />
        )}
      </ScrollView>
    </Suspense>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
}))
