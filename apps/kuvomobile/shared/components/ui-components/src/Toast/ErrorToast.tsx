import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles, TouchArea } from '@kuvo/ui-theme'
import { Pressable, View } from 'react-native'

interface ErrorToastProps {
  title: string
  description: string
  onClose: () => void
}

/** The content of an error toast. */
export function ErrorToast({ title, description, onClose }: ErrorToastProps) {
  const styles = useStyles()
  return (
    <>
      <View style={styles.content}>
        <Text.Title>{title}</Text.Title>
        <Text.Body>{description}</Text.Body>
      </View>
      <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onClose}>
        <TouchArea />
        <Icon name={IconName.Close} size={24} />
      </Pressable>
    </>
  )
}

const useStyles = makeStyles((theme) => ({ content: { flex: 1, gap: theme.Spacing4 } }))
