import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface DetailProps {
  text: { title: string; description: string; button: string }
  onPress: () => void
}

/** Something went well, and there is one way on. */
export function Detail({ text, onPress }: DetailProps) {
  const styles = useStyles()
  return (
    <AuthLayoutStyles.Container>
      <View style={styles.detail}>
        <Icon name={IconName.Success} color="neutral" size={48} style={styles.icon} />
        <Text.Title variant="screen" align="center">
          {text.title}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {text.description}
        </Text.Body>
      </View>
      <AuthLayoutStyles.ButtonsWrapper>
        <Button.Primary isFullWidth onPress={onPress}>
          {text.button}
        </Button.Primary>
      </AuthLayoutStyles.ButtonsWrapper>
    </AuthLayoutStyles.Container>
  )
}

const useStyles = makeStyles((theme) => ({
  detail: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
  },
  icon: { marginBottom: theme.Spacing24 },
}))
