/*
 * Frames a single credit at the height of a carousel card and leaves the arrangement of content,
 * picture and foot to `CardFace`. The frame is built once and wrapped in a pressable only when
 * there is an action, so both forms look alike.
 */
import { CAROUSEL_CARD_HEIGHT, CardFace, PressableCard } from '@kuvo/feature-module-benefits'
import type { SceneHouse } from '@kuvo/ui-icons'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface AloneCardProps {
  children: ReactNode
  /**
   * The scene component itself, not an element made from it.
   */
  picture: typeof SceneHouse
  foot: ReactNode
  onPress?: () => void
}

/** A credit with a page of the row to itself, where else two share one. */
export function AloneCard({ children, picture, foot, onPress }: AloneCardProps) {
  const { colors } = useTheme().uiKit
  const styles = useStyles()
  const card = (
    <View style={styles.card}>
      <CardFace picture={picture} foot={foot} ruleColor={colors.orange[200]}>
        {children}
      </CardFace>
    </View>
  )
  return onPress ? <PressableCard onPress={onPress}>{card}</PressableCard> : card
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  card: {
    height: CAROUSEL_CARD_HEIGHT,
    borderWidth: 2,
    borderColor: colors.orange[200],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.orange[100],
  },
}))
