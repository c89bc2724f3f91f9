import { Button, Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light, makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'

type TextProps = ComponentProps<typeof Typography>

/** The texts of lending's dialogs, on the legacy components that the shared dialog is made of. */
export const Title = (props: TextProps) => (
  <Typography role="heading" variant="HeadlineMdDefault" color="ColorTextBaseStrong" {...props} />
)

export const Paragraph = ({ style, ...rest }: TextProps) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseWeak" {...rest} style={[useStyles().paragraph, style]} />
)

export const Link = ({ style, ...rest }: TextProps) => (
  <Typography
    role="link"
    variant="BodySmStrong"
    color="ColorTextPrimaryDefault"
    {...rest}
    style={[useStyles().link, style]}
  />
)

export const ModalButton = (props: ComponentProps<typeof Button>) => <Button size="lg" {...props} />

export const ModalText = (props: TextProps) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseWeak" theme={KuvoV2Light} {...props} />
)

/** A label and a value at the two ends of a row. */
export const PriceRow = ({ label, value }: { label: string; value: string }) => (
  <View style={useStyles().row}>
    <ModalText>{label}</ModalText>
    <ModalText color="ColorTextBaseStrong">{value}</ModalText>
  </View>
)

export const ModalPriceContainer = (props: ComponentProps<typeof View>) => (
  <View {...props} style={[useStyles().prices, props.style]} />
)

const useStyles = makeStyles((theme) => ({
  paragraph: { marginVertical: theme.Spacing8 },
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  prices: {
    gap: theme.Spacing12,
    marginVertical: theme.Spacing16,
    paddingVertical: theme.Spacing16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
  },
}))
