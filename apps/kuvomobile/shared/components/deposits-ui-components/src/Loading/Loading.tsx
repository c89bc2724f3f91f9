/*
 * Fills its parent with a centred loader and, below it, an optional title and description, marked
 * as busy for screen readers.
 */
import { Loader } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface LoadingProps {
  /**
   * An empty title or description is left out like a missing one, so the column gets no extra gap.
   */
  title?: string
  description?: string
}

/** A whole screen that waits. */
export function Loading({ title, description }: LoadingProps) {
  const styles = useStyles()
  return (
    <View aria-busy style={styles.screen}>
      <Loader />
      {title ? (
        <Text.Title variant="screen" align="center">
          {title}
        </Text.Title>
      ) : null}
      {description ? (
        <Text.Body variant="large" align="center">
          {description}
        </Text.Body>
      ) : null}
    </View>
  )
}

/**
 * The flex needs a parent with a height of its own; the loader is centred within that.
 */
const useStyles = makeStyles(({ uiKit: { spacing, colors } }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[4],
    paddingVertical: spacing[8],
    paddingHorizontal: spacing[4],
    backgroundColor: colors.neutral[50],
  },
}))
