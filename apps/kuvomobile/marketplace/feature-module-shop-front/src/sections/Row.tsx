import { Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactElement, ReactNode } from 'react'
import { FlatList, type FlatListProps, View } from 'react-native'
import type { PartProps } from './PartProps'
import type { SectionItem } from './useSectionItems'

interface RowHeaderProps {
  title?: string | null
  textColor?: string
  /** At the right end. */
  children?: ReactNode
}

export function RowHeader({ title, textColor, children }: RowHeaderProps) {
  const styles = useStyles()
  if (!title && !children) return null
  return (
    <View style={styles.header}>
      {title ? (
        <Text.Title variant="subsection" style={[styles.title, textColor ? { color: textColor } : undefined]}>
          {title}
        </Text.Title>
      ) : null}
      {children}
    </View>
  )
}

interface RowProps<Item> extends Pick<FlatListProps<Item>, 'testID' | 'contentContainerStyle' | 'style'> {
  items: Item[]
  keyOf: (item: Item) => string
  renderItem: (item: Item, index: number) => ReactElement | null
  onLoadMore?: () => void
  isLoadingMore?: boolean
}

/** Things side by side, from one edge of the screen to the other. */
export function Row<Item>({
  items,
  keyOf,
  renderItem,
  onLoadMore,
  isLoadingMore,
  contentContainerStyle,
  style,
  ...rest
}: RowProps<Item>) {
  const styles = useStyles()
  return (
    <FlatList
      {...rest}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      initialNumToRender={5}
      onEndReachedThreshold={0.5}
      onEndReached={onLoadMore}
      ListFooterComponent={
        isLoadingMore ? (
          <View style={styles.loader}>
            <Loader />
          </View>
        ) : undefined
      }
      contentContainerStyle={[styles.row, contentContainerStyle]}
      style={[styles.list, style]}
    />
  )
}

type TitledRowProps = Pick<PartProps, 'title' | 'textColor' | 'items' | 'onLoadMore' | 'isLoadingMore'> &
  Pick<RowProps<SectionItem>, 'renderItem' | 'testID' | 'contentContainerStyle' | 'style'> &
  Pick<RowHeaderProps, 'children'>

/** One part of a section: its title, and its things side by side. */
export function TitledRow({ title, textColor, children, ...part }: TitledRowProps) {
  // A part knows more than its row.
  const { items, renderItem, onLoadMore, isLoadingMore, testID, contentContainerStyle, style } = part
  const row = { items, renderItem, onLoadMore, isLoadingMore, testID, contentContainerStyle, style }
  return (
    <View>
      <RowHeader title={title} textColor={textColor}>
        {children}
      </RowHeader>
      <Row {...row} keyOf={({ id }) => id} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    gap: theme.Spacing12,
  },
  title: { flex: 1 },
  list: { flexGrow: 0 },
  row: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing16 },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}))
