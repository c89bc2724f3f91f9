/*
 * Draws placeholders for the search bar, the cards and the tiles, with the real GreetingUser among
 * them. Home shows it while the credit is pending, and HomeFrame puts it in each of its tabs, so
 * it takes no props and asks for no credit data.
 */
import { CardSkeleton } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'
import { GreetingUser } from './GreetingUser'
import { SafeArea } from './layout'

/**
 * The tiles are all alike and never change order, so fixed names are enough for React's keys.
 */
const tiles = ['home-sas-skeleton-0', 'home-sas-skeleton-1', 'home-sas-skeleton-2', 'home-sas-skeleton-3']

/** The home's shapes while the client's credit comes in. Its top stands where the loaded home has it. */
export function LoadingState() {
  const styles = useStyles()
  return (
    <ScrollView style={styles.page}>
      <MorningWall />
      <SafeArea>
        <View style={styles.column}>
          <View style={styles.row}>
            <Skeleton colorScheme="neutral_strong" rounded={16} style={styles.search} />
            <Skeleton colorScheme="neutral_strong" rounded={16} style={styles.filter} />
            {/* However long it takes, people reach their profile, and the way out in it. */}
            <GreetingUser />
          </View>
          <View style={styles.row}>
            <CardSkeleton />
            <CardSkeleton />
            <Skeleton colorScheme="neutral_strong" rounded={24} style={styles.banner} />
          </View>
          <View style={styles.row}>
            {tiles.map((key) => (
              <Skeleton key={key} colorScheme="neutral_strong" rounded={24} style={styles.tile} />
            ))}
          </View>
        </View>
      </SafeArea>
    </ScrollView>
  )
}

/**
 * The rows wrap by width. Search and filter take 85% and 10%, the remaining 5% is the space
 * between them, and the greeting, at 100%, moves to the next line. Two tiles of 160 stand side by
 * side from a row width of 320; below that each gets its own line. The column's top padding and
 * the row gap use the same spacings as `body` in OptimalHome: change them together, or the
 * greeting jumps when the credit arrives.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  column: { gap: theme.Spacing24, paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: theme.Spacing20 },
  search: { width: '85%', height: 48 },
  filter: { width: '10%', height: 48 },
  banner: { width: '100%', height: 150 },
  tile: { width: 160, height: 160 },
}))
