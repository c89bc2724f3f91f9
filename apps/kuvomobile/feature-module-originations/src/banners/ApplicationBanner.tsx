import { Avatar, Button, Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { OriginationsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { View } from 'react-native'

interface ApplicationBannerProps {
  color: 'info' | 'warning'
  icon: IconName
  title: string
  description: string
  action: string
  /** Told before anything opens. */
  onPress: () => void
  /** The journey's screen. */
  screen: string
}

export function ApplicationBanner({
  color,
  icon,
  title,
  description,
  action,
  onPress,
  screen,
}: ApplicationBannerProps) {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  function open() {
    onPress()
    navigation.navigate(OriginationsRoutes.FEATURE_JOURNEY_ORIGINATIONS, { screen })
  }
  return (
    <View style={[styles.card, styles[color]]}>
      <Avatar.Icon size="sm" color={color} icon={<Icon name={icon} color={color} size={20} />} />
      <View style={styles.texts}>
        <Text.Title variant="body">{title}</Text.Title>
        <Text.Body>{description}</Text.Body>
        <View style={styles.action}>
          <Button.Primary size="sm" onPress={open}>
            {action}
          </Button.Primary>
        </View>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ color, ...theme }) => ({
  card: {
    width: '100%',
    flexDirection: 'row',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: theme.BorderRadiusRound12,
  },
  info: { borderColor: color.stroke.info.default, backgroundColor: color.background.info.weakest },
  warning: { borderColor: color.stroke.warning.default, backgroundColor: color.background.warning.weakest },
  texts: { flexShrink: 1, gap: theme.Spacing4 },
  action: { marginTop: theme.Spacing12, flexDirection: 'row' },
}))
