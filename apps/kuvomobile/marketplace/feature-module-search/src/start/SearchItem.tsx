/*
 * Draws a row with an icon and a term that reports its text when pressed, plus a remove button if
 * the caller passes a handler for it. The two touch areas lie side by side rather than nested, so
 * removing a term doesn't also search for it.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export interface SearchItemProps {
  text: string
  /**
   * The intersection accepts other strings while editors still suggest the known icon names.
   */
  iconName: IconName | (string & {})
  onPressItem: (text: string) => void
  /**
   * Leave it out for terms that can't be removed, such as suggestions.
   */
  onPressRemoveItem?: (text: string) => void
}

/** One term to search for. */
export function SearchItem({ text, iconName, onPressItem, onPressRemoveItem }: SearchItemProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'search' })
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Touchable activeOpacity={0.6} onPress={() => onPressItem(text)} style={styles.term}>
        <Icon name={iconName} intensity="300" />
        <Text.Body variant="large" intensity="weak" numberOfLines={2}>
          {text}
        </Text.Body>
      </Touchable>
      {onPressRemoveItem && (
        <Touchable
          aria-label={t('remove', { term: text })}
          activeOpacity={0.6}
          onPress={() => onPressRemoveItem(text)}
          style={styles.remove}
        >
          <Icon name="close" size={20} intensity="weak" />
        </Touchable>
      )}
    </View>
  )
}

/**
 * The term takes the width left over, so long text wraps to its two lines without pushing the
 * button out. The cross sits at the right edge of its square, in line with the page margin.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: theme.Spacing8 },
  term: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: theme.Size40, gap: theme.Spacing8 },
  remove: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
}))
