import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { FlatList, type FlatListProps, View } from 'react-native'

interface SuggestionsCarouselProps<Item> extends FlatListProps<Item> {
  sectionTitle?: string | null
}

/** A titled row, from one edge of the screen to the other. */
export function SuggestionsCarousel<Item>({ sectionTitle, ...list }: SuggestionsCarouselProps<Item>) {
  const styles = useStyles()
  return (
    <View style={styles.block}>
      {sectionTitle ? (
        <Typography variant="TitleMdStrong" color="ColorTextBaseStrong" style={styles.title}>
          {sectionTitle}
        </Typography>
      ) : null}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        style={styles.list}
        {...list}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  block: { width: '100%' },
  title: { marginLeft: theme.Spacing16, marginBottom: theme.Spacing12 },
  // Room for the cards' shadows.
  list: { flexGrow: 0, marginVertical: -theme.Spacing16 },
  row: { gap: theme.Spacing12, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing16 },
}))
