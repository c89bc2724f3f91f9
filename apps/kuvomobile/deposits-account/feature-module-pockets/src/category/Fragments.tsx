import { PocketCategoryEnum } from '@kuvo/shared-bff-util-documents'
import { Touchable, type TouchableProps, WINDOW_WIDTH } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FlatList, View } from 'react-native'
import type { Adapters } from '../data/adapters'
import { usePocketCategories } from '../data/queries'

export type PocketCategory = Awaited<ReturnType<typeof Adapters.listPocketCategories>>[number]

const LIST_COLUMNS = 3
const COLUMN_GAP = 12
const COLUMN_SPAN = 2
const CONTAINER_PADDING = 32
const cardWidth = (WINDOW_WIDTH - CONTAINER_PADDING - COLUMN_SPAN * COLUMN_GAP) / LIST_COLUMNS

const known: string[] = Object.values(PocketCategoryEnum)

/** One that came after this version of the app couldn't be sent back. */
export function useCategories() {
  const { data = [], isLoading } = usePocketCategories()
  return { categories: data.filter(({ value }) => known.includes(value)), isLoading }
}

interface CategoryItemProps extends TouchableProps {
  category: PocketCategory
  isSelected: boolean
  onCategorySelect: (category: PocketCategory) => void
}

function CategoryItem({ category, isSelected, onCategorySelect, style, ...rest }: CategoryItemProps) {
  const styles = useStyles()
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      testID={`category-item-${category.value.toLowerCase()}`}
      {...rest}
      onPress={() => onCategorySelect(category)}
      style={[styles.card, isSelected && styles.selected, style]}
    >
      <Icon name={category.icon} size={32} intensity="strong" />
      <Text.Interactive intensity="strong" align="center" numberOfLines={1} adjustsFontSizeToFit>
        {category.label}
      </Text.Interactive>
    </Touchable>
  )
}

interface CategoryListProps {
  categories: PocketCategory[]
  selectCategory: (category: PocketCategory) => void
  categorySelected?: string
}

/** The page scrolls around it. */
function CategoryList({ categories, selectCategory, categorySelected }: CategoryListProps) {
  const styles = useStyles()
  return (
    <FlatList
      role="radiogroup"
      data={categories}
      keyExtractor={({ value }) => value}
      numColumns={LIST_COLUMNS}
      scrollEnabled={false}
      showsVerticalScrollIndicator={false}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <CategoryItem
          category={item}
          isSelected={item.value === categorySelected}
          onCategorySelect={selectCategory}
          style={styles.width}
        />
      )}
    />
  )
}

function Loading() {
  const styles = useStyles()
  return (
    <View aria-busy style={styles.tiles}>
      {[1, 2, 3, 4, 5, 6, 7, 8, 9].map((tile) => (
        <Skeleton key={tile} colorScheme="neutral_strong" rounded={12} style={styles.tile} />
      ))}
    </View>
  )
}

export const Fragments = { CategoryList, Loading }

const useStyles = makeStyles((theme) => ({
  list: { flexGrow: 1 },
  row: { gap: COLUMN_GAP },
  width: { width: cardWidth },
  card: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing8,
    padding: theme.Spacing12,
    marginBottom: theme.Spacing16,
    borderWidth: 2,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.neutral.default,
  },
  selected: {
    borderColor: theme.color.stroke.interactive.strong,
    backgroundColor: theme.color.background.interactive.weaker,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: { width: '30%', aspectRatio: 1, marginTop: theme.Spacing16 },
}))
