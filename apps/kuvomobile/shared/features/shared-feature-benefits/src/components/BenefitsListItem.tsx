/*
 * Draws one incentive as a row, with an icon on a disc at the left and its texts at the right, and
 * a line below that parts it from the next. Row and line are siblings without a common parent, so
 * the gap of whoever shows them falls between the two.
 */
import { IconName, isIconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles, palette } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { BuiltEntry } from '../templates/templates'
import { IncentiveText } from './IncentiveText'
import { SmallPrint } from './SmallPrint'

interface BenefitsListItemProps {
  /**
   * Its parts may be absent: a text that is missing is left out, and an icon name that isn't known
   * becomes the sun.
   */
  item: BuiltEntry
  /** Its own small print, below its texts. */
  hasSmallPrint?: boolean
  /**
   * Leaves out the line, which would part the row from nothing.
   */
  isLast?: boolean
}

/**
 * The title comes first, then the description, the further descriptions in their order and last
 * the small print.
 */
export function BenefitsListItem({ item, hasSmallPrint = false, isLast = false }: BenefitsListItemProps) {
  const styles = useStyles()
  return (
    <>
      <View style={styles.container}>
        <View style={styles.iconContainer}>
          <View style={styles.disc}>
            <Icon name={isIconName(item.icon) ? item.icon : IconName.SunHorizon} intensity="strong" />
          </View>
        </View>
        <View style={styles.contentContainer}>
          {item.title && <Text.Title>{item.title}</Text.Title>}
          {item.description && <IncentiveText text={item.description} />}
          {item.content?.map(
            ({ description }, index) => description && <IncentiveText key={index} text={description} />,
          )}
          {hasSmallPrint && (
            <View style={styles.captionContainer}>
              <SmallPrint {...item} />
            </View>
          )}
        </View>
      </View>
      {!isLast && <View style={styles.divider} />}
    </>
  )
}

/**
 * A radius of 20 on a side of 40 makes the disc a circle. The fixed column of the icon lets the
 * texts of all rows begin at the same place.
 */
const useStyles = makeStyles((theme) => ({
  container: { flexDirection: 'row', gap: theme.Spacing12 },
  iconContainer: { minWidth: 40, alignItems: 'center' },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: palette.accent[100],
  },
  contentContainer: { flex: 1, gap: theme.Spacing4 },
  captionContainer: { marginTop: theme.Spacing4 },
  divider: { width: '100%', height: 1, backgroundColor: palette.neutral[200] },
}))
