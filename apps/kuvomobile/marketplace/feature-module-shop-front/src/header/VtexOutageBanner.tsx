import { DefaultToggleConfigValues, getToggleWithConfig, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Icon } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** Tells of an outage in the shop, in the words that the flag service has for it; without any it isn't there. */
export function VtexOutageBanner() {
  // Memoised, the flag would be read once.
  'use no memo'
  const styles = useStyles()
  const otherwise = DefaultToggleConfigValues.isAppOutageBanner
  const { title, body } = getToggleWithConfig(SHOP_FEATURE_TOGGLES.IS_APP_OUTAGE_BANNER, otherwise) ?? otherwise
  if (!title && !body) return null
  return (
    <View role="alert" style={styles.row}>
      <Avatar.Icon size="md" color="warning" icon={<Icon name="warning" />} />
      <View style={styles.texts}>
        <Typography variant="TitleLgDefault" color="ColorTextInvertDefault">
          {title}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextInvertDefault">
          {body}
        </Typography>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    gap: theme.Spacing24,
    padding: theme.Spacing16,
    backgroundColor: theme.ColorBackgroundInvertDefault,
  },
  texts: { flex: 1, gap: 18 },
}))
