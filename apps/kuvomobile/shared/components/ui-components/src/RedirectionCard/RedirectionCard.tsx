/*
 * Draws a card that is one press target as a whole and calls `redirect`. An upper row holds the
 * icon and, on request, a tag; a lower row holds two lines of text and a chevron. The component
 * keeps no state: what it shows comes from its props and the theme.
 */
import { Icon, type IconProps, IconSize } from '@kuvo/ui-components-mobile-legacy'
import { colors, Tag } from '@kuvo/ui-kit'
import { BaseText } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Card } from '../Card/Card'

interface RedirectionCardProps {
  redirect: () => void
  iconName: IconProps['name']
  iconColor?: IconProps['color']
  text: string
  /** The strong line, below `text`. */
  title: string
  /**
   * This flag alone decides whether the tag is drawn: a `labelTag` without it shows nothing, and
   * the flag without a label draws a tag with an empty one.
   */
  showTag?: boolean
  labelTag?: string
}

/** A way to another part of the app. */
export function RedirectionCard({
  redirect,
  iconName,
  iconColor,
  text,
  title,
  showTag = false,
  labelTag = '',
}: RedirectionCardProps) {
  const styles = useStyles()
  return (
    <Card onPress={redirect} style={styles.card}>
      <View style={styles.row}>
        <Icon name={iconName} color={iconColor} size={IconSize.MD} style={styles.icon} />
        {showTag && (
          <Tag
            type="other"
            label={labelTag}
            backgroundColor={colors.orange[400]}
            borderColor={colors.orange[400]}
            textColor={colors.neutral[900]}
            style={styles.tag}
          />
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <BaseText style={styles.text}>{text}</BaseText>
          <BaseText style={styles.title}>{title}</BaseText>
        </View>
        <Icon name="right" color="ColorIconBaseDefault" size={IconSize.SM} style={styles.icon} />
      </View>
    </Card>
  )
}

/**
 * Both icons share the bottom margin: it parts the upper row from the lower one, and it leaves
 * room under the chevron for the title. The title's negative right margin takes back the row's gap
 * (Spacing8) and a further Size24 for the chevron, so a change to the gap or to the chevron's size
 * has to be made there too.
 */
const useStyles = makeStyles((theme) => ({
  // As high as its neighbour in a grid.
  card: { flexGrow: 1, justifyContent: 'space-between' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing8 },
  icon: { marginBottom: theme.Spacing24 },
  tag: { flexShrink: 1 },
  texts: { flex: 1 },
  text: {
    marginBottom: theme.Spacing4,
    color: theme.ColorTextBaseDefault,
    fontFamily: theme.FontBodySmDefaultFontFamily,
    fontSize: theme.FontCaptionSmDefaultFontSize,
    lineHeight: theme.FontCaptionSmDefaultLineHeight,
  },
  // It lies below the chevron and has the line to itself.
  title: {
    marginRight: -(theme.Size24 + theme.Spacing8),
    color: theme.ColorTextBaseStrong,
    fontFamily: theme.FontBodySmDefaultFontFamily,
    fontSize: theme.FontBodyMdStrongFontSize,
    fontWeight: theme.FontBodyMdStrongFontWeight,
    lineHeight: theme.FontBodyMdStrongLineHeight,
  },
}))
