/*
 * Builds a framed list from parts that the caller puts together: a frame, pressable rows and the
 * lines between them. `Items` draws a whole array and sets the dividers itself. Which row is
 * chosen isn't kept here; the caller shows it through what it renders and hears of it through the
 * row's own press handler.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, Fragment, type Key, type ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable, type TouchableProps } from '../Touchable/Touchable'

function Root({ style, ...rest }: ComponentProps<typeof View>) {
  return <View {...rest} style={[useStyles().frame, style]} />
}

function Item({ style, ...rest }: TouchableProps) {
  return <Touchable {...rest} style={[useStyles().row, style]} />
}

function Divider() {
  return <View style={useStyles().rule} />
}

interface ItemsProps<Datum> {
  data: readonly Datum[]
  keyExtractor: (item: Datum, index: number) => Key
  renderItem: (item: Datum, index: number) => ReactNode
}

/**
 * The divider comes before each item but the first, so three items get two lines and an empty
 * array draws nothing. The key sits on the Fragment, as that is the outermost element of each
 * entry; `keyExtractor` has to return a different one for each item.
 */
function Items<Datum>({ data, keyExtractor, renderItem }: ItemsProps<Datum>) {
  return data.map((item, index) => (
    <Fragment key={keyExtractor(item, index)}>
      {index > 0 && <Divider />}
      {renderItem(item, index)}
    </Fragment>
  ))
}

/**
 * The frame clips its content to the round corners. An outline outside a row would be cut off with
 * it, hence the negative `outlineOffset`.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  frame: {
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.system[50],
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: theme.Spacing8,
    paddingHorizontal: theme.Spacing16,
    paddingVertical: theme.Spacing12,
    borderRadius: borderRadius.lg,
    outlineOffset: -4,
  },
  rule: { height: 1, backgroundColor: colors.neutral[200] },
}))

/** One choice out of a few; each part only lays out what it is given. */
export const SelectorList = { Root, Item, Divider, Items }
