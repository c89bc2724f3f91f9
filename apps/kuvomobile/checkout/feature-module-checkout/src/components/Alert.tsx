import { Touchable } from '@kuvo/ui-components'
import { Box } from '@kuvo/ui-components-mobile-legacy'
import { IconName } from '@kuvo/ui-icons'
import { Button, type ButtonProps, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'

const Container = ({ style, ...rest }: ComponentProps<typeof Box>) => <Box {...rest} style={[useStyles().box, style]} />

export const AlertComponents = {
  Button: (props: ButtonProps) => <Button.Primary size="sm" {...props} />,
  Close: () => <Icon name={IconName.Close} size={16} />,
  Container,
  Description: (props: ComponentProps<typeof Text.Body>) => <Text.Body {...props} />,
  Title: (props: ComponentProps<typeof Text.Title>) => <Text.Title variant="subsection" {...props} />,
}

const AlertInfo = ({ style, ...rest }: ViewProps) => (
  <Container testID="test-variant-info" {...rest} style={[useStyles().info, style]} />
)

const AlertWarning = ({ style, ...rest }: ViewProps) => (
  <Container testID="test-variant-warning" {...rest} style={[useStyles().warning, style]} />
)

function AlertError({ style, children, ...rest }: ViewProps) {
  const styles = useStyles()
  return (
    <Container role="alert" testID="test-variant-error" {...rest} style={[styles.error, style]}>
      <View style={styles.tile}>
        <Icon name="error" color="danger" />
      </View>
      <View style={styles.content}>{children}</View>
    </Container>
  )
}

const variants = { info: AlertInfo, warning: AlertWarning, error: AlertError }

interface AlertProps extends ViewProps {
  variant?: keyof typeof variants
  isClosable?: boolean
  onClose?: () => void
}

/** A message in a box. Once closed it stays so; drawn anew, it is there again. */
function ClosableAlert({ variant = 'info', isClosable = true, onClose, children, ...rest }: AlertProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-alerts' })
  const styles = useStyles()
  const [isVisible, setIsVisible] = useState(true)
  if (!isVisible) return null
  const Variant = variants[variant]
  const close = () => {
    setIsVisible(false)
    onClose?.()
  }
  return (
    <View>
      <Variant {...rest}>{children}</Variant>
      {isClosable && (
        <Touchable aria-label={t('close')} testID="test-button-close" onPress={close} style={styles.close}>
          <AlertComponents.Close />
        </Touchable>
      )}
    </View>
  )
}

export const Alert = Object.assign(ClosableAlert, {
  Title: AlertComponents.Title,
  Description: AlertComponents.Description,
  Button: AlertComponents.Button,
})

const useStyles = makeStyles((theme) => {
  const { background, stroke } = theme.color
  return {
    box: {
      gap: 12,
      paddingVertical: 12,
      paddingLeft: 12,
      paddingRight: 40,
      borderWidth: 1,
      borderRadius: 16,
    },
    info: { backgroundColor: background.info.weaker, borderColor: stroke.info.default },
    warning: { backgroundColor: background.warning.weaker, borderColor: stroke.warning.default },
    error: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      backgroundColor: background.danger.weaker,
      borderColor: stroke.danger.default,
    },
    tile: {
      padding: 8,
      borderWidth: 1,
      borderColor: '#ffc7bd',
      borderRadius: theme.border.radius.round[8],
      backgroundColor: background.danger.weak,
    },
    content: { flex: 1, gap: 4 },
    close: { position: 'absolute', top: 0, right: 0, padding: 16 },
  }
})
