import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Button, Icon, type IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { View } from 'react-native'

export const PageTitle = ({ children }: { children: string }) => (
  <Typography role="heading" variant="HeadlineMdDefault" color="ColorTextBaseStrong">
    {children}
  </Typography>
)

interface MessageProps {
  icon: IconName
  color: 'primary' | 'danger'
  title: string
  description: string
  /** The buttons. */
  children: ReactNode
}

/** The whole page, when there is nothing to list. */
export function Message({ icon, color, title, description, children }: MessageProps) {
  const styles = useStyles()
  return (
    <View style={styles.message}>
      <View style={styles.words}>
        <Avatar.Icon
          size="md"
          color={color}
          icon={<Icon name={icon} color={color === 'danger' ? 'red' : 'kuvo'} intensity="700" />}
        />
        <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {title}
        </Typography>
        <Typography variant="BodyMdDefault" color="ColorTextBaseDefault">
          {description}
        </Typography>
      </View>
      <View style={styles.buttons}>{children}</View>
    </View>
  )
}

export function BackButton({ children }: { children: string }) {
  const navigation = useKuvoNavigation()
  return (
    <Button.Primary isFullWidth onPress={navigation.goBack}>
      {children}
    </Button.Primary>
  )
}

const useStyles = makeStyles((theme) => ({
  message: { flex: 1, justifyContent: 'space-between', gap: theme.Spacing24, padding: theme.Spacing24 },
  words: { gap: theme.Spacing12 },
  buttons: { gap: theme.Spacing8 },
}))
