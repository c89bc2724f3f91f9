import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View, type ViewProps } from 'react-native'

interface ContainerProps extends ViewProps {
  isAvailable?: boolean
}

/** Whatever isn't available fades as a whole, and can't be touched. */
function Container({ isAvailable = true, style, ...rest }: ContainerProps) {
  const styles = useStyles()
  return (
    <View {...rest} aria-disabled={!isAvailable} style={[styles.card, !isAvailable && styles.unavailable, style]} />
  )
}

const Header = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().header, style]} />
const Body = (props: ViewProps) => <View {...props} />

const Footer = ({ style, ...rest }: ViewProps) => {
  const styles = useStyles()
  return (
    <View style={styles.footer}>
      <View {...rest} style={[styles.footerRow, style]} />
    </View>
  )
}

interface TitleProps {
  label: string
  value: string
  onPress?: () => void
}

function Title({ label, value, onPress }: TitleProps) {
  const styles = useStyles()
  const Row = onPress ? Touchable : View
  return (
    <Row {...(onPress && { onPress })} style={styles.title}>
      <Text.Title variant="group" intensity="default" style={styles.label}>
        {label}:
      </Text.Title>
      <Text.Title variant="group" intensity="strong">
        {value}
      </Text.Title>
    </Row>
  )
}

const useStyles = makeStyles((theme) => ({
  card: {
    width: '100%',
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.uiKit.colors.neutral[50],
  },
  unavailable: { opacity: 0.5, pointerEvents: 'none' },
  header: { padding: theme.Spacing16 },
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.Spacing4 },
  label: { fontWeight: theme.uiKit.fontWeight.regular },
  footer: { paddingHorizontal: theme.Spacing16 },
  footerRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: theme.Spacing16,
    borderTopWidth: 1,
    borderTopColor: theme.color.background.neutral.strong,
  },
}))

/** One seller's part of the cart, in a frame. */
export const CartListGroupCard = { Body, Container, Footer, Header, Title }
