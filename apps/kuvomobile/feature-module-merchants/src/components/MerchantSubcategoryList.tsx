/*
 * Shows a merchant's subcategories as chips that wrap over several lines. A chip reports itself to
 * analytics and opens the shop with its filters. A long list starts folded, with a last chip that
 * tells how many are hidden; once unfolded, an arrow chip folds it again. Whether it is folded is
 * the only state here.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { Touchable } from '@kuvo/ui-components'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useOpenInShop } from '../hooks/useOpenInShop'
import type { CategoryEntry } from './MerchantCategoryList'

export interface SubcategoryEntry extends CategoryEntry {
  /** The merchant's. */
  allySlug: string
  parentCategory: { name: string }
}

/**
 * The longest list shown whole. Folding five would save nothing, since four chips and a "+1" take
 * five places too.
 */
const MOST = 5
/**
 * How many stay visible in a folded list; it has to remain below `MOST`.
 */
const FIRST = 4

/** Chips that fold after the first four. */
export function MerchantSubcategoryList({ subCategoryList = [] }: { subCategoryList?: SubcategoryEntry[] }) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.subcategories' })
  const styles = useStyles()
  const { openFiltered } = useOpenInShop()
  const [isFolded, setFolded] = useState(true)
  const isLong = subCategoryList.length > MOST
  // Five entries are all shown; six become four chips and "+2".
  const shown = isLong && isFolded ? subCategoryList.slice(0, FIRST) : subCategoryList
  // Only used for a long list, where it is at least 2; for a short one it can be zero or negative.
  const hidden = subCategoryList.length - FIRST

  function open({ allySlug, parentCategory, name, filters }: SubcategoryEntry) {
    ampli.selectSubcategory?.({ allySlug, categoryName: parentCategory.name, subcategoryName: name })
    openFiltered(filters)
  }
  // Can only be pressed in a long list, so `shown` has a first entry to take the merchant from.
  // Folding again sends no event.
  function unfold() {
    ampli.selectSeeAllSubcat?.({ allySlug: shown[0]?.allySlug })
    setFolded(false)
  }
  return (
    <View style={styles.chips}>
      {shown.map((entry) => (
        <Touchable key={entry.slug} onPress={() => open(entry)} style={styles.chip}>
          <Typography variant="BodySmDefault" color="ColorTextBaseWeak">
            {entry.name}
          </Typography>
        </Touchable>
      ))}
      {isLong && isFolded && (
        <Touchable aria-label={t('more', { count: hidden })} onPress={unfold} style={[styles.chip, styles.inverted]}>
          <Typography variant="BodySmDefault" color="ColorTextInvertDefault">{`+${hidden}`}</Typography>
        </Touchable>
      )}
      {isLong && !isFolded && (
        <Touchable aria-label={t('less')} onPress={() => setFolded(true)} style={[styles.chip, styles.inverted]}>
          <Icon name="left" size="sm" color="ColorIconInvertDefault" />
        </Touchable>
      )}
    </View>
  )
}

/**
 * The minimum of 44 keeps even a short label like "+2" easy to hit. `inverted` is applied after
 * `chip` and replaces its border and background.
 */
const useStyles = makeStyles((theme) => ({
  chips: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8 },
  chip: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.Spacing12,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  inverted: { borderWidth: 0, backgroundColor: theme.ColorBackgroundInvertDefault },
}))
