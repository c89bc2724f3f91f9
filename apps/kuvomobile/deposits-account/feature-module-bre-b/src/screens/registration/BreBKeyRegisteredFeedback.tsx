import { useBackHandlerRemover } from '@kuvo/shared-hooks'
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { SceneDoor } from '@kuvo/ui-icons'
import { Avatar, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Components } from '../../components/Components'
import { Layout } from '../../zone/Layout'
import { useBreBKeyRegisteredFeedback } from './useBreBKeyRegisteredFeedback'

/** The key takes money from now on; here it is, to be given away. */
export function BreBKeyRegisteredFeedback() {
  const feedback = useBreBKeyRegisteredFeedback()
  const { height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  useBackHandlerRemover(() => {
    feedback.handleGoBack()
    return true
  })
  return (
    <Layout.Wrapper>
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <Avatar.Icon color="success" icon={<Icon name={IconName.Success} color="success" intensity="700" />} />
        <View style={styles.words}>
          <Text.Title variant="section">{feedback.title}</Text.Title>
          <Text.Body intensity="weak">{feedback.description}</Text.Body>
        </View>
        <AuthLayoutStyles.Card style={styles.card}>
          <View style={styles.key}>
            <Text.Title variant="body">{feedback.keyValue}</Text.Title>
            <Text.Body variant="large" intensity="weak">
              {feedback.keyTypeLabel}
            </Text.Body>
          </View>
          <Components.CopyPressable keyValue={feedback.keyValue} />
        </AuthLayoutStyles.Card>
        <View style={styles.picture}>
          <SceneDoor width={Math.min(220, Math.round(height * 0.26))} />
        </View>
      </ScrollView>
      <View style={[styles.actions, { paddingBottom: Math.max(bottom, 38) }]}>
        <Button.Secondary isFullWidth onPress={() => feedback.handleGoBack()}>
          {feedback.backButton}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={() => feedback.handleCopy()}>
          {feedback.shareButton}
        </Button.Primary>
      </View>
    </Layout.Wrapper>
  )
}

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'flex-start', gap: theme.Spacing16, padding: theme.Spacing24 },
  words: { gap: theme.Spacing8 },
  card: { alignSelf: 'stretch' },
  key: { flex: 1, gap: theme.Spacing2 },
  picture: { flexGrow: 1, alignSelf: 'center', justifyContent: 'center' },
  actions: { gap: theme.Spacing8, paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
}))
