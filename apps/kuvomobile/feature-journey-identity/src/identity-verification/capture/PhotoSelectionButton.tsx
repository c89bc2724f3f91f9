/*
 * Draws one pill of the choice between documents, as a radio button for screen readers. It keeps
 * no state: ImageSelector says which pill is selected and reacts to the press.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Pressable } from 'react-native'

interface PhotoSelectionButtonProps {
  setSelectedImageIndex: () => void
  buttonText: string
  isSelected: boolean
  testID?: string
}

/** Half of a row of two. */
export function PhotoSelectionButton({
  setSelectedImageIndex,
  buttonText,
  isSelected,
  testID,
}: PhotoSelectionButtonProps) {
  const styles = useStyles()
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      testID={testID}
      onPress={setSelectedImageIndex}
      style={[styles.pill, isSelected && styles.selected]}
    >
      <Text.Interactive align="center" color="neutral" intensity="50">
        {buttonText}
      </Text.Interactive>
    </Pressable>
  )
}

/**
 * The unselected pill has no ground of its own, so the translucent row shows through. Its minimum
 * height lets a longer text grow instead of being cut off.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  pill: {
    width: '50%',
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.Spacing12,
    borderRadius: borderRadius.full,
  },
  selected: { backgroundColor: colors.kuvo[700] },
}))
