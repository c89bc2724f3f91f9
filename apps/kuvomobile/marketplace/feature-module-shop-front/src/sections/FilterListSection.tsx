import { ampli } from '@kuvo/data-access-analytics'
import { RECOMMENDATION_SOURCES } from '@kuvo/shared-hooks'
import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes as Routes } from '@kuvo/util-navigation'
import { View } from 'react-native'
import type { PartProps } from './PartProps'
import { parseBoldText } from './parseBoldText'
import type { SectionItem } from './useSectionItems'

/** Searches that somebody prepared. */
export function FilterListSection({ title, textColor, items, handleNavigationAction, source }: PartProps) {
  const styles = useStyles()
  const screenName =
    source === RECOMMENDATION_SOURCES.LANDING_PAGE
      ? Routes.FEATURE_MODULE_MARKETPLACE_LANDING_PAGE
      : Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU

  function open({ name, action, criteria }: SectionItem, index: number) {
    if (!action || !criteria) return
    ampli.selectFilterList({ screenName, ...(name && { componentName: name }), position: index + 1 })
    handleNavigationAction({ type: action, criteria })
  }
  return (
    <View style={styles.container}>
      {title ? (
        <Text.Title variant="section" style={textColor ? { color: textColor } : undefined}>
          {title}
        </Text.Title>
      ) : null}
      <View style={styles.rows}>
        {items.map((item, index) => (
          <Touchable key={item.id} onPress={() => open(item, index)} style={styles.row}>
            <View style={styles.text}>{parseBoldText(item.name)}</View>
            <Icon name="right" intensity="weak" />
          </Touchable>
        ))}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing16 },
  rows: { gap: theme.Spacing8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.uiKit.colors.neutral[200],
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  text: { flex: 1 },
}))
