import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

export function ChoiceHeading({ caption, title }: { caption: string; title: string }) {
  const styles = useStyles()
  return (
    <View style={styles.heading}>
      <Text.Interactive align="center">{caption}</Text.Interactive>
      <Text.Title variant="subsection" role="heading" align="center" style={styles.words}>
        {title}
      </Text.Title>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  heading: { alignItems: 'center', gap: theme.Spacing8 },
  words: { maxWidth: 250 },
}))
