/*
 * Shows product and store results behind two tabs. `current` says which panel is in front, while
 * `seen` lists the panels mounted so far. Choosing a tab updates both, and the panels that lose
 * the front stay mounted underneath, out of reach, so their state survives.
 */
import { Tabs } from '@kuvo/ui-kit'
import { outOfReach } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SearchResultsProducts } from '../products/SearchResultsProducts'
import { SearchResultsStores } from '../stores/SearchResultsStores'
import { SearchResultsTabsEnum } from '../vocabulary/search'

/**
 * Keyed by enum value, so a tab needs an entry here as well as in `tabs`, which gives the order
 * and the translation key.
 */
const panels = {
  [SearchResultsTabsEnum.PRODUCTS]: SearchResultsProducts,
  [SearchResultsTabsEnum.STORES]: SearchResultsStores,
}
const tabs = [
  [SearchResultsTabsEnum.PRODUCTS, 'products'],
  [SearchResultsTabsEnum.STORES, 'stores'],
] as const

/** Products and stores of the same search. Each list is read when it is first looked at, and then keeps its place. */
export function SearchResultsTabs({ defaultTab }: { defaultTab: SearchResultsTabsEnum }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search-results.tabs' })
  const styles = useStyles()
  const [current, setCurrent] = useState<SearchResultsTabsEnum>(defaultTab)
  // Starts with the default tab alone, so the other list isn't mounted before its tab is chosen.
  const [seen, setSeen] = useState([defaultTab])
  const show = (tab: SearchResultsTabsEnum) => {
    setCurrent(tab)
    // Returning the same array for a known tab avoids a needless update. From [PRODUCTS], choosing
    // stores gives [PRODUCTS, STORES]; going back leaves it so.
    setSeen((before) => (before.includes(tab) ? before : [...before, tab]))
  }
  return (
    <View style={styles.fill}>
      <View style={styles.tabs}>
        <Tabs value={String(current)} onValueChange={(tab) => show(Number(tab) as SearchResultsTabsEnum)}>
          <Tabs.List>
            {tabs.map(([tab, name]) => (
              <Tabs.Trigger key={tab} value={String(tab)}>
                {t(name)}
              </Tabs.Trigger>
            ))}
          </Tabs.List>
        </Tabs>
      </View>
      <View style={styles.fill}>
        {seen.map((tab) => {
          const Panel = panels[tab]
          const isHidden = tab !== current
          return (
            <View key={tab} role="tabpanel" {...outOfReach(isHidden)} style={[styles.panel, isHidden && styles.hidden]}>
              <Panel />
            </View>
          )
        })}
      </View>
    </View>
  )
}

/**
 * Panels lie on top of each other at full size. Hiding by opacity rather than `display: 'none'`
 * keeps the layout of a covered list.
 */
const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  tabs: { paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing12 },
  panel: { position: 'absolute', inset: 0 },
  hidden: { opacity: 0, pointerEvents: 'none', zIndex: -1 },
}))
