import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Button, Icon, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useWayBack } from '@kuvo/util-navigation'
import { ScrollView, View, type ViewProps } from 'react-native'

interface ErrorStateProps extends Omit<ViewProps, 'children'> {
  title: string
  description: string
  ctaText: string
  onRetry: () => unknown
}

/** A whole screen that couldn't be loaded, with the way back and another try. */
export function ErrorState({ title, description, ctaText, onRetry, style, ...rest }: ErrorStateProps) {
  const styles = useStyles()
  const goBack = useWayBack()
  return (
    <View {...rest} style={[styles.page, style]}>
      <View style={styles.header}>
        {goBack && <NavigationButton icon="left" variant="subtle" testID="test-nav-button" onPress={() => goBack()} />}
      </View>
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.middle}>
        <View role="alert" style={styles.words}>
          <Avatar.Icon color="danger" size="md" style={styles.mark} icon={<Icon name="close" color="danger" />} />
          <Text.Display intensity="strong">{title}</Text.Display>
          <Text.Body variant="large">{description}</Text.Body>
        </View>
      </ScrollView>
      <Button.Primary isFullWidth onPress={() => void onRetry()}>
        {ctaText}
      </Button.Primary>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing24 },
  header: { minHeight: theme.size[48], justifyContent: 'center', alignItems: 'flex-start' },
  middle: { flexGrow: 1, justifyContent: 'center' },
  words: { gap: theme.Spacing12 },
  mark: { borderRadius: 12 },
}))
