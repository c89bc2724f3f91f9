/*
 * Draws items as rows on one rounded panel, with lines between or below them depending on the
 * variant. Each press goes through a handler made here, which tells the list's `onPress` and then
 * the item's own. Keys come from what the rows say, since items need no id.
 */
import { ComponentColorScheme } from '@kuvo/ui-components-mobile-legacy'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { Fragment } from 'react'
import { View } from 'react-native'
import { SimpleItem, type SimpleItemProps } from './SimpleItem'

export type SimpleItemType = SimpleItemProps

/**
 * For callers whose rows must all lead somewhere: the action is no longer optional.
 */
export interface ActionItemType extends SimpleItemType {
  onPress: () => void
}

export type ItemsList<Item extends SimpleItemProps = SimpleItemType> = Item[]

interface ItemListProps<Item extends SimpleItemProps> {
  items?: readonly Item[] | null
  /** Hears every press, before the row’s own action. */
  onPress?: (item: Item) => void
  variant?: ComponentColorScheme
  withSeparator?: boolean
}

export function ItemList<Item extends SimpleItemProps>({
  items,
  onPress,
  variant = ComponentColorScheme.NEUTRAL,
  withSeparator = true,
}: ItemListProps<Item>) {
  const styles = useStyles()
  // Comes before the panel, so that missing or empty items leave neither an empty box nor the
  // subtle variant's closing line.
  if (!items?.length) return null
  // A subtle list has no lines between its rows, only one below the last.
  const isSubtle = variant === ComponentColorScheme.SUBTLE
  // A variant outside `looks` gets the bare panel without a background. In each row `onPress`
  // follows the spread item, so it replaces the item's own, which the handler then calls itself.
  return (
    <View style={[styles.panel, looks.has(variant) && styles[variant as Look]]}>
      {withKeys(items).map(([key, item], index) => (
        <Fragment key={key}>
          {index > 0 && withSeparator && !isSubtle && <View style={styles.line} />}
          <SimpleItem
            {...item}
            onPress={() => {
              onPress?.(item)
              item.onPress?.()
            }}
          />
        </Fragment>
      ))}
      {withSeparator && isSubtle && <View style={styles.line} />}
    </View>
  )
}

/** Rows may say the same: each repetition gets a key of its own. */
function withKeys<Item extends SimpleItemProps>(items: readonly Item[]) {
  // Counts how often each text has come up so far. Three rows of "Calle 10" and "Cali" get the
  // keys "Calle 10Cali", "Calle 10Cali 1" and "Calle 10Cali 2". The number depends on the order,
  // so removing the first of them shifts the keys of the others.
  const seen = new Map<string, number>()
  return items.map((item) => {
    const text = `${item.title ?? ''}${item.description ?? ''}`
    const count = seen.get(text) ?? 0
    seen.set(text, count + 1)
    return [count ? `${text} ${count}` : text, item] as const
  })
}

type Look = 'neutral' | 'white' | 'subtle' | 'neutral_strong'
/**
 * `satisfies` lets only names from `Look` in, while the set's type stays `string`, so that `has`
 * accepts every variant.
 */
const looks = new Set<string>(['neutral', 'white', 'subtle', 'neutral_strong'] satisfies Look[])

const useStyles = makeStyles((theme) => ({
  panel: { width: '100%', borderRadius: theme.BorderRadiusRound12, overflow: 'hidden' },
  neutral: { backgroundColor: theme.ColorBackgroundBaseDefault, boxShadow: elevation.card },
  white: { backgroundColor: theme.ColorBackgroundBaseDefault },
  subtle: { backgroundColor: theme.ColorBackgroundBaseDefault },
  neutral_strong: {
    backgroundColor: theme.ColorBackgroundBaseDefault,
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
  },
  line: { height: 1, marginHorizontal: theme.Spacing16, backgroundColor: theme.ColorBackgroundBaseStrongest },
}))
