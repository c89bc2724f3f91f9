import { Card } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'

/** The frame of all that is said of a parcel. */
export function PurchaseCard({ style, ...rest }: ComponentProps<typeof Card>) {
  return <Card elevation={0} spacing={16} {...rest} style={[useStyles().card, style]} />
}

const useStyles = makeStyles((theme) => ({
  card: { minHeight: 118, borderWidth: 1, borderColor: theme.uiKit.colors.neutral[200] },
}))
