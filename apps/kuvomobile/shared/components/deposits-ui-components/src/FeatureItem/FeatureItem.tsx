/*
 * Draws a row with an icon on a square tile at the left and, beside it, an optional title, a
 * description and free content. The divider is part of the row itself, so the caller decides row
 * by row whether one is shown.
 */
import { Icon, type IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface FeatureItemProps {
  /**
   * The intersection with an empty object type accepts any string while editors still suggest the
   * known names.
   */
  iconName: IconName | (string & {})
  /**
   * An empty string counts as none, here and in the description, so it leaves no empty text and no
   * extra gap.
   */
  title?: string
  description?: string
  /** For every entry of a list but the last. */
  showDivider?: boolean
  children?: ReactNode
}

/** One of a product's features, or one step of several. */
export function FeatureItem({ iconName, title, description, showDivider = false, children }: FeatureItemProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.tile}>
        <Icon name={iconName} size={24} />
      </View>
      <View style={styles.content}>
        {title ? <Text.Title variant="subsection">{title}</Text.Title> : null}
        {description ? <Text.Body>{description}</Text.Body> : null}
        {children}
        {showDivider && <View role="separator" style={styles.divider} />}
      </View>
    </View>
  )
}

/**
 * The divider lies in the content column, so it starts beside the tile and not below it.
 */
const useStyles = makeStyles(({ uiKit: { spacing, colors } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing[3],
    paddingTop: spacing[4],
    paddingRight: spacing[4],
  },
  tile: {
    width: spacing[10],
    height: spacing[10],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: spacing[3],
    borderColor: colors.neutral[50],
    backgroundColor: colors.neutral[200],
  },
  content: { flex: 1, gap: spacing[1] },
  divider: { height: 1, marginTop: spacing[3], backgroundColor: colors.neutral[200] },
}))
