/*
 * Lays out the banner's large form: a title, a button for the preapproval and a link to log in.
 * Words and actions come from the caller, and the only state kept here is whether the link is
 * being held down.
 */
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { View } from 'react-native'

interface ExpandedContentProps {
  title: string
  preapprovalButton: string
  loginButton: string
  onClickGetPreapproval: () => void
  onClickLogin: () => void
}

export function ExpandedContent({
  title,
  preapprovalButton,
  loginButton,
  onClickGetPreapproval,
  onClickLogin,
}: ExpandedContentProps) {
  const styles = useStyles()
  // The link's pressed look is made by hand: pressing in sets the flag, letting go clears it, and
  // the held style comes last in the list so that its colour wins over the link's.
  const [isHeld, setHeld] = useState(false)
  return (
    <View style={styles.content}>
      <Text.Title variant="section" color="contrast" style={styles.title}>
        {title}
      </Text.Title>
      <Button.Secondary size="sm" onPress={onClickGetPreapproval} style={styles.button}>
        {preapprovalButton}
      </Button.Secondary>
      <Text.Interactive
        onPress={onClickLogin}
        onPressIn={() => setHeld(true)}
        onPressOut={() => setHeld(false)}
        style={[styles.link, isHeld && styles.held]}
      >
        {loginButton}
      </Text.Interactive>
    </View>
  )
}

/**
 * The title wraps at 176, which leaves the right side of a wider card free for a picture.
 */
const useStyles = makeStyles((theme) => ({
  content: { alignItems: 'flex-start', gap: theme.Spacing12, padding: theme.Spacing20 },
  title: { maxWidth: 176, marginBottom: theme.Spacing16 },
  button: { backgroundColor: theme.uiKit.colors.system[50], outlineColor: theme.uiKit.colors.system[50] },
  link: {
    color: theme.ColorTextInvertDefault,
    textDecorationLine: 'underline',
    textDecorationColor: theme.ColorTextInvertDefault,
    paddingVertical: theme.Spacing4,
  },
  held: { color: theme.ColorTextBaseWeakest },
}))
