import { CardProductType, type CardProvider, type CardStatus } from '@kuvo/shared-bff-util-documents'
import { Touchable } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { CfProductBox } from '../CfProductBox/CfProductBox'
import { CardBrandLogo } from '../marks/CardBrandLogo'
import { type StatusLabels, StatusTag } from './StatusTag'

/**
 * Turns a product type into the key of its label. Prepaid cards share the debit label, so callers
 * supply two texts for three types.
 */
export const ProductTypeLabel = {
  [CardProductType.Debit]: 'debit',
  [CardProductType.Credit]: 'credit',
  [CardProductType.Prepaid]: 'debit',
} as const

export interface AvailableCardProps {
  onPress: () => void
  /**
   * Left out, it counts as debit. The default applies to undefined only.
   */
  cardProductType?: CardProductType
  /**
   * Shown as it comes, after four asterisks: '1234' becomes '**** 1234'. Nothing here shortens a
   * longer value, so a full card number must not be passed.
   */
  cardLastFour: string
  cardBrand: CardProvider
  /**
   * Null or undefined leaves the tag out, and the type's label then stands alone on that side.
   */
  cardStatus?: CardStatus | null
  productTypeLabels: Record<'debit' | 'credit', string>
  statusLabels: StatusLabels
}

/**
 * The line has two sides, pushed apart while both fit in one row. The label is found in two steps:
 * a Prepaid card gives 'debit' in ProductTypeLabel, and that key picks the text from
 * productTypeLabels.
 */
function Available({
  onPress,
  cardProductType = CardProductType.Debit,
  cardLastFour,
  cardBrand,
  cardStatus,
  productTypeLabels,
  statusLabels,
}: AvailableCardProps) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.line}>
      <View style={styles.side}>
        <CardBrandLogo brand={cardBrand} />
        <Text.Body intensity="strong" numberOfLines={1}>{`**** ${cardLastFour}`}</Text.Body>
      </View>
      <View style={styles.side}>
        <StatusTag cardStatus={cardStatus} statusLabels={statusLabels} />
        <Text.Body>{productTypeLabels[ProductTypeLabel[cardProductType]]}</Text.Body>
      </View>
    </Touchable>
  )
}

/**
 * Fills its parent and centres the text, so the parent has to have a height of its own.
 */
function Idle({ idleText }: { idleText: string }) {
  return (
    <View style={useStyles().idle}>
      <Text.Body align="center">{idleText}</Text.Body>
    </View>
  )
}

/**
 * Follows the shape of the real line, with a mark and numbers on the left and a short bar on the
 * right, under a bar for a title. It borrows the line style from Available, so a change there
 * moves the skeleton as well.
 */
function Loading() {
  const styles = useStyles()
  return (
    <View>
      <Skeleton style={[styles.bar, styles.title]} />
      <View style={[styles.line, styles.loadingLine]}>
        <View style={styles.side}>
          <Skeleton style={styles.mark} />
          <View style={styles.numbers}>
            <Skeleton style={[styles.bar, { width: 120 }]} />
            <Skeleton style={[styles.bar, styles.expiry]} />
          </View>
        </View>
        <Skeleton style={[styles.bar, { width: 72 }]} />
      </View>
    </View>
  )
}

interface UnavailableProps {
  onPress: () => void
  title: string
  addButtonText: string
}

/**
 * The box and the button inside it get the same handler, so a press on either leads to the same
 * place.
 */
function Unavailable({ onPress, title, addButtonText }: UnavailableProps) {
  return (
    <CfProductBox handlePress={onPress} hasButton>
      <View style={useStyles().invitation}>
        <Text.Title intensity="strong" align="center">
          {title}
        </Text.Title>
        <Button.Primary size="sm" onPress={onPress}>
          {addButtonText}
        </Button.Primary>
      </View>
    </CfProductBox>
  )
}

/** One payment card as a line of a list, and what stands there while there is none. */
export const AccountCardLine = { Available, Idle, Loading, Unavailable }

/**
 * Both sides may shrink, which lets the card number's single line be cut short when even a row of
 * its own is too narrow.
 */
const useStyles = makeStyles(({ spacing, size, border }) => ({
  line: {
    width: '100%',
    flexDirection: 'row',
    // On a narrow phone the state goes below, so that all of the card's number shows.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing[8],
  },
  side: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing[8] },
  idle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loadingLine: { paddingVertical: spacing[12] },
  bar: { height: size[24] },
  title: { width: 120, marginBottom: spacing[8] },
  mark: { width: size[32], height: size[32], borderRadius: border.radius.round.full },
  numbers: { height: spacing[56], gap: spacing[4] },
  expiry: { width: spacing[56] },
  invitation: { alignItems: 'center', gap: spacing[16] },
}))
