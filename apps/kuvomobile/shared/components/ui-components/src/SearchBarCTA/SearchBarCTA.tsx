/*
 * Draws three kinds of pressable bar with a search icon and a placeholder; none of them takes any
 * input. The bar with chips builds on the default one and sends presses on the bar and on its
 * chips to one callback, told apart by the argument. The transparent one is drawn on its own, in
 * contrast colours, with a placeholder in two parts. All three take their styles from the one
 * `useStyles`, so a change to `bar` or `field` shows in each.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles, surface, withAlpha } from '@kuvo/ui-theme'
import { memo } from 'react'
import { ScrollView, View } from 'react-native'
import { ChipFilters } from '../ChipFilters/ChipFilters'
import { ChipFilterVariant } from '../ChipFilters/ChipFilterVariant'
import { Touchable } from '../Touchable/Touchable'

interface SearchBarCTADefaultProps {
  placeholder: string
  onPress?: () => void
}

/**
 * The arrow function around `onPress` drops the press event. That matters for the bar with chips,
 * which hands its own `onPress` down here: passed on directly, it would get the event as its first
 * argument and take it for a chip.
 */
function SearchBarCTADefault({ placeholder, onPress }: SearchBarCTADefaultProps) {
  const styles = useStyles()
  return (
    <View style={styles.bar}>
      <Touchable onPress={() => onPress?.()} activeOpacity={0.8} style={[styles.field, styles.white]}>
        <Icon name={IconName.Search} intensity="strong" />
        <Text.Body variant="large" intensity="weak" numberOfLines={1}>
          {placeholder}
        </Text.Body>
      </Touchable>
    </View>
  )
}

interface SearchBarCTAWithChipsProps {
  placeholder: string
  /** Searches to start with, below the bar. */
  chips: readonly string[]
  /** With the chip’s text, or without one when the bar itself was pressed. */
  onPress?: (chip?: string) => void
}

/**
 * A chip's text is its React key as well as the value reported, so the texts have to differ from
 * each other. No chip is ever shown as active, since a press is reported and nothing is remembered
 * here. An empty list still leaves the strip and the gap above it.
 */
function SearchBarCTAWithChips({ placeholder, chips, onPress }: SearchBarCTAWithChipsProps) {
  const styles = useStyles()
  return (
    <View style={styles.withChips}>
      <SearchBarCTADefault placeholder={placeholder} onPress={onPress} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        {chips.map((chip) => (
          <ChipFilters
            key={chip}
            variant={ChipFilterVariant.MAIN_FILTER}
            label={chip}
            isActive={false}
            onPress={() => onPress?.(chip)}
          />
        ))}
      </ScrollView>
    </View>
  )
}

interface SearchBarCTATransparentProps {
  placeholderPrefix: string
  placeholderMain: string
  /**
   * Chooses between `Text.Title` and `Text.Body` for the main part only; the prefix looks the same
   * either way.
   */
  placeholderMainShouldBeBold?: boolean
  /** A cart icon lies over the bar’s end. */
  withCartIcon?: boolean
  onPress?: () => void
}

function SearchBarCTATransparent({
  placeholderPrefix,
  placeholderMain,
  placeholderMainShouldBeBold = false,
  withCartIcon = false,
  onPress,
}: SearchBarCTATransparentProps) {
  const styles = useStyles()
  // The right margin cuts the main text off before the cart icon instead of letting it run
  // underneath. Without a cart the second entry is `false`, which React Native skips in a style
  // array.
  const mainStyle = [styles.main, withCartIcon && styles.besideCart]
  return (
    <View style={styles.bar}>
      <Touchable onPress={() => onPress?.()} style={[styles.field, styles.glass]}>
        <Icon name={IconName.Search} color="contrast" />
        <View style={styles.placeholder}>
          <Text.Body color="contrast" numberOfLines={1}>
            {placeholderPrefix}
          </Text.Body>
          {placeholderMainShouldBeBold ? (
            <Text.Title variant="group" color="contrast" numberOfLines={1} style={mainStyle}>
              {placeholderMain}
            </Text.Title>
          ) : (
            <Text.Body color="contrast" numberOfLines={1} style={mainStyle}>
              {placeholderMain}
            </Text.Body>
          )}
        </View>
      </Touchable>
    </View>
  )
}

/**
 * `uiKit` is taken out for its own scales, and `theme` is what remains, with the spacing tokens.
 * The strip needs `flexGrow: 0` because a ScrollView grows by default and would take up spare
 * height in the column below the bar.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors, size }, ...theme }) => ({
  // Takes what its neighbours in a row leave.
  bar: { width: '100%', flexShrink: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: size[48],
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    borderRadius: borderRadius.lg,
  },
  white: { backgroundColor: colors.system[50], boxShadow: elevation.card },
  glass: {
    borderWidth: 1,
    borderColor: withAlpha(surface.white, 0.6),
    backgroundColor: withAlpha(surface.white, 0.12),
    outlineColor: surface.white,
  },
  placeholder: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
  // The prefix stands whole; what is looked for gives way.
  main: { flex: 1 },
  besideCart: { marginRight: size[40] },
  withChips: { gap: theme.Spacing12 },
  strip: { flexGrow: 0 },
  chips: { gap: theme.Spacing8 },
}))

/** They look like a search field, but only report the press: the search has a screen of its own. */
export const SearchBarCTA = {
  Default: memo(SearchBarCTADefault),
  WithChips: memo(SearchBarCTAWithChips),
  Transparent: memo(SearchBarCTATransparent),
}
