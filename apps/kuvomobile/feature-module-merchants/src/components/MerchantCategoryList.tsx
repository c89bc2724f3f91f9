/*
 * Lists a merchant's categories in one row that scrolls sideways, with small dots between them. A
 * press reports the category to analytics and then opens the shop with that category's filters.
 * Without a list the row is simply empty.
 */
import { ampli } from '@kuvo/data-access-analytics'
import type { SearchFilter } from '@kuvo/shared-state'
import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, View } from 'react-native'
import { useOpenInShop } from '../hooks/useOpenInShop'

export interface CategoryEntry {
  name: string
  slug?: string
  /** What finds the category's products. */
  filters: SearchFilter[]
}

interface MerchantCategoryListProps {
  categoryList?: CategoryEntry[]
  allySlug?: string
}

/** What a merchant sells, in one line; each word leads to its products. */
export function MerchantCategoryList({ categoryList = [], allySlug }: MerchantCategoryListProps) {
  const styles = useStyles()
  const { openFiltered } = useOpenInShop()
  // The event goes first, and `?.` skips it when there is no such method; the products open either
  // way.
  function open({ name, filters }: CategoryEntry) {
    ampli.selectCategory?.({ categoryName: name, allySlug })
    openFiltered(filters)
  }
  // The dot belongs to the item after it, so the first has none: three categories show two dots.
  // An entry without a slug uses its position as key, which holds while the order stays the same.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.row}
    >
      {categoryList.map((category, position) => (
        <Touchable key={category.slug ?? position} onPress={() => open(category)} style={styles.item}>
          <TouchArea />
          {position > 0 && <View style={styles.dot} />}
          <Text.Body intensity="strong" style={position > 0 && styles.apart}>
            {category.name}
          </Text.Body>
        </Touchable>
      ))}
    </ScrollView>
  )
}

/**
 * The padding in `row` gives room above and below the words, and the equal negative margin takes
 * it back from the layout. Change both together.
 */
const useStyles = makeStyles((theme) => ({
  line: { flexGrow: 0 },
  row: { gap: theme.Spacing8, paddingVertical: theme.Spacing12, marginVertical: -theme.Spacing12 },
  item: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: theme.ColorTextBaseWeak },
  apart: { marginLeft: theme.Spacing8 },
}))
