import { useSystemBack } from '@kuvo/shared-hooks'
import { Button, Text, useSheetAttention } from '@kuvo/ui-kit'
import { PageBehind, scrollByKeyboard } from '@kuvo/ui-primitives'
import { elevation, makeStyles, withAlpha } from '@kuvo/ui-theme'
import { type ComponentRef, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

interface ExitQuestionProps {
  title: string
  description: string
  leaveLabel: string
  stayLabel: string
  onLeave: () => void
  /** Also for a press beside the question, and the phone's back button. */
  onStay: () => void
  /** While leaving takes its time; staying remains possible, unless it can't be taken back. */
  isLeaving?: boolean
  isLeavingFinal?: boolean
}

/** The whole screen of a route that lies over a step (`presentation: 'transparentModal'`) and asks whether to give up. */
export function ExitQuestion({
  title,
  description,
  leaveLabel,
  stayLabel,
  onLeave,
  onStay,
  isLeaving = false,
  isLeavingFinal = false,
}: ExitQuestionProps) {
  const styles = useStyles()
  const isGone = isLeaving && isLeavingFinal
  const stay = () => {
    if (!isGone) onStay()
  }
  const card = useRef<ComponentRef<typeof View>>(null)
  useSheetAttention(true, card)
  useSystemBack(() => {
    stay()
    return true
  })
  return (
    <SafeAreaView style={styles.screen}>
      <PageBehind onPress={stay} style={styles.behind} />
      <View ref={card} role="dialog" tabIndex={-1} aria-modal aria-label={title} style={styles.card}>
        <ScrollView {...scrollByKeyboard} style={styles.scroller} contentContainerStyle={styles.words}>
          <Text.Title variant="screen" role="heading">
            {title}
          </Text.Title>
          <Text.Body variant="large" intensity="weak">
            {description}
          </Text.Body>
        </ScrollView>
        <View style={styles.actions}>
          <Button.Secondary isFullWidth isLoading={isLeaving} onPress={() => onLeave()}>
            {leaveLabel}
          </Button.Secondary>
          <Button.Primary isFullWidth disabled={isGone} onPress={stay}>
            {stayLabel}
          </Button.Primary>
        </View>
      </View>
    </SafeAreaView>
  )
}

const useStyles = makeStyles(({ color, uiKit: { borderRadius, colors, spacing } }) => ({
  screen: { flex: 1, justifyContent: 'center', padding: spacing[4] },
  behind: { backgroundColor: withAlpha(color.stroke.neutral.strong, 0.5) },
  card: {
    flexShrink: 1,
    gap: spacing[6],
    padding: spacing[6],
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.sheet,
    outlineColor: 'transparent',
  },
  // As high as its words, and no higher than the screen.
  scroller: { flexGrow: 0 },
  words: { gap: spacing[2] },
  actions: { gap: spacing[3] },
}))
