/*
 * Supplies the styled parts of a full-screen message, which a screen nests as it needs them. Each
 * part hands its props on to a View, Typography or Button and merges the caller's style after its
 * own, so the caller wins where both set the same key.
 */
import { Button, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

type Box = ComponentProps<typeof View>

/** One message that fills the screen with the brand’s colour. */
export const MessageLayout = {
  // Use the parts as JSX elements, not as plain function calls: each one calls the useStyles hook,
  // which has to belong to a component of its own.
  Container: ({ style, ...rest }: Box) => <View {...rest} style={[useStyles().container, style]} />,
  Header: ({ style, ...rest }: Box) => <View {...rest} style={[useStyles().header, style]} />,
  Wrapper: ({ style, ...rest }: Box) => <View {...rest} style={[useStyles().wrapper, style]} />,
  IconContainer: ({ style, ...rest }: Box) => <View {...rest} style={[useStyles().icon, style]} />,
  // The variant and colour stand before the spread, so a caller can replace them. The style is
  // taken out of the props first, so it adds to the centring and doesn't wipe it out.
  CenteredTitle: ({ style, ...rest }: ComponentProps<typeof Typography>) => (
    <Typography
      variant="HeadlineLgStrong"
      color="ColorTextInvertDefault"
      {...rest}
      style={[useStyles().title, style]}
    />
  ),
  Main: ({ style, ...rest }: Box) => <View {...rest} style={[useStyles().main, style]} />,
  FooterSection: ({ style, ...rest }: Box) => <View {...rest} style={[useStyles().footer, style]} />,
  ButtonPrimary: ({ style, ...rest }: ComponentProps<typeof Button>) => (
    <Button size="lg" variant="ghost" {...rest} style={[useStyles().button, style]} />
  ),
}

const useStyles = makeStyles((theme) => ({
  container: { flex: 1, backgroundColor: theme.ColorBackgroundPrimaryDefault },
  header: { alignItems: 'center', paddingTop: theme.Spacing48 },
  wrapper: { flex: 1, justifyContent: 'space-between', padding: theme.Spacing24 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.Size48,
    height: theme.Size48,
    marginBottom: theme.Spacing24,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  title: { textAlign: 'center' },
  main: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: theme.Spacing12 },
  footer: { gap: theme.Spacing12 },
  button: { backgroundColor: theme.ColorBackgroundBaseDefault },
}))
