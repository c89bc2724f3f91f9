import { usePages, WINDOW_WIDTH } from '@kuvo/ui-components'
import { SceneHills, SceneHouse, ScenePlant } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { FlatList, View } from 'react-native'

const width = WINDOW_WIDTH - 32
const height = Math.round(width * 0.416)

const banners = [
  { id: 1, Scene: SceneHouse, ground: 'morning' },
  { id: 2, Scene: ScenePlant, ground: 'day' },
  { id: 3, Scene: SceneHills, ground: 'evening' },
] as const

/** Drawings that come with the app, for a day without campaigns. */
export function StaticCarouselBanner() {
  const styles = useStyles()
  const { listProps } = usePages({ pageWidth: width, count: banners.length })
  return (
    <FlatList
      {...listProps}
      accessible={false}
      data={banners}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { Scene, ground } }: { item: (typeof banners)[number] }) => (
        <View style={[styles.page, styles[ground]]}>
          <Scene width={Math.round(height * 1.1)} />
        </View>
      )}
      style={styles.list}
    />
  )
}

const useStyles = makeStyles(({ uiKit: { colors } }) => ({
  list: { width, height, flexGrow: 0, borderRadius: 12 },
  page: { width, height, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  morning: { backgroundColor: colors.orange[100] },
  day: { backgroundColor: colors.kuvo[100] },
  evening: { backgroundColor: colors.green[100] },
}))
