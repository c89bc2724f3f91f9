import { CartSlot } from '@kuvo/shared-feature-marketplace'
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, withAlpha } from '@kuvo/ui-theme'
import { FeatureModuleAcquisitionRoutes } from '@kuvo/util-navigation'
import { View } from 'react-native'

interface SearchBarShoppingCartProps {
  placeholder: string
  onInputPress: () => void
  /** The route name of the screen that shows it. */
  screenName?: string
}

/** Looks like a search field, but only reports the press: the search has a screen of its own. */
export function SearchBarShoppingCart({
  placeholder,
  onInputPress,
  screenName = FeatureModuleAcquisitionRoutes.HOME,
}: SearchBarShoppingCartProps) {
  const styles = useStyles()
  return (
    <View style={styles.bar}>
      <Touchable onPress={onInputPress} style={styles.field}>
        <Icon name={IconName.Search} intensity="weak" />
        <Text.Body intensity="weak" numberOfLines={1} style={styles.placeholder}>
          {placeholder}
        </Text.Body>
      </Touchable>
      <CartSlot screenName={screenName} />
    </View>
  )
}

const useStyles = makeStyles(({ color: { background, stroke }, uiKit: { colors }, ...theme }) => ({
  bar: {
    flexDirection: 'row',
    gap: theme.Spacing8,
    marginBottom: theme.Spacing24,
    padding: theme.Spacing4,
    borderRadius: 16,
    backgroundColor: colors.system[50],
    boxShadow: `0px 0px 8px ${withAlpha(stroke.neutral.strong, 0.1)}`,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    gap: theme.Spacing8,
    padding: theme.Spacing8,
    borderRadius: 16,
    backgroundColor: background.neutral.strong,
  },
  placeholder: { flex: 1 },
}))
