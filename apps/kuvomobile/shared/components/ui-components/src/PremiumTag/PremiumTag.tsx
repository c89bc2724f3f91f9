/*
 * Draws an icon and a label on a pill filled with a diagonal gradient. The drawing is stretched
 * absolutely behind the content and takes no part in the layout, so the icon, the text and their
 * padding alone decide the pill's size.
 */
import { Icon } from '@kuvo/ui-components-mobile-legacy'
import { type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'

interface PremiumTagProps {
  /**
   * The intersection lets any string through while editors still suggest the known icon names; a
   * plain `string` would swallow them.
   */
  icon: IconName | (string & {})
  label: string
}

export function PremiumTag({ icon, label }: PremiumTagProps) {
  const styles = useStyles()
  // A browser looks the gradient up in the whole page, hidden screens included.
  const gradient = `premiumGradient${useId()}`
  return (
    <View style={styles.pill}>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={gradient} x1="0%" y1="0%" x2="100%" y2="100%">
            <Stop offset="19.81%" stopColor="#FF8F43" />
            <Stop offset="105.77%" stopColor="#FFC414" />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" rx={12} fill={`url(#${gradient})`} />
      </Svg>
      <View style={styles.content}>
        <Icon name={icon} size="xs" color="ColorIconBaseStrong" />
        <Text.Legal intensity="strong">{label}</Text.Legal>
      </View>
    </View>
  )
}

/**
 * `alignSelf` keeps the pill as wide as its content; in a column that stretches its children it
 * would otherwise fill the row.
 */
const useStyles = makeStyles((theme) => ({
  pill: { alignSelf: 'flex-start' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing4,
    paddingVertical: theme.Spacing4,
    paddingHorizontal: theme.Spacing12,
  },
}))
