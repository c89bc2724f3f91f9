import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** What a page is about, and what to know for it. */
export function Heading({ title, children }: { title: string; children?: string }) {
  const styles = useStyles()
  return (
    <View style={styles.words}>
      <Text.Title variant="section" role="heading">
        {title}
      </Text.Title>
      {children ? (
        <Text.Body variant="large" intensity="400" style={styles.description}>
          {children}
        </Text.Body>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ spacing, uiKit: { colors } }) => ({
  words: { gap: spacing[8] },
  description: { color: colors.neutral[600] },
}))
