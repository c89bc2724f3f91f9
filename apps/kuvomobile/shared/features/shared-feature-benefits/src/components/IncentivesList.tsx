/*
 * Lays out the built entries, each with its small print, and ends with a bell, a sentence and a
 * small drawing of the banner. It returns a fragment, so its rows become direct children of the
 * caller's container and take their gap from there.
 */
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { BuiltEntry } from '../templates/templates'
import { BenefitsListItem } from './BenefitsListItem'
import { GradientBoxSkeleton } from './GradientBoxSkeleton'

interface IncentivesListProps {
  /**
   * Their position is their key, so the order should hold while they are shown.
   */
  items: BuiltEntry[]
  /** Where one meets them while shopping. */
  information: string
}

/** One incentive after the other, then how to recognise them; whoever shows it gives the distances. */
export function IncentivesList({ items, information }: IncentivesListProps) {
  const styles = useStyles()
  return (
    <>
      {items.map((item, index) => (
        <BenefitsListItem key={index} hasSmallPrint item={item} />
      ))}
      <View style={styles.row}>
        <View style={styles.icon}>
          <Icon name="bell" />
        </View>
        <View style={styles.texts}>
          <Text.Body>{information}</Text.Body>
          <GradientBoxSkeleton style={styles.drawing} />
        </View>
      </View>
    </>
  )
}

/**
 * Without its own alignment the drawing would stretch across the whole text column.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', gap: theme.Spacing12 },
  icon: { width: 40, alignItems: 'center' },
  texts: { flex: 1, gap: theme.Spacing12 },
  drawing: { alignSelf: 'flex-start' },
}))
