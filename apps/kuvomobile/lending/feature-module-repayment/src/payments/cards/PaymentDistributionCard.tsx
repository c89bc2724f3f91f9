import { formatCurrency } from '@kuvo/currency-util-format'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useAllyLogo } from '../../pictures/useAllyLogo'
import type { Payment } from '../data/payments'
import { PaymentCard } from './CardParts'

/** Which purchases a payment went to. */
export function PaymentDistributionCard({ distributions }: Pick<Payment, 'distributions'>) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'payments.details' })
  const styles = useStyles()
  return (
    <PaymentCard title={t('payment-distribution')}>
      {distributions.map((distribution, index) => (
        <Fragment key={distribution.loanId}>
          {index > 0 && <View style={styles.line} />}
          <DistributionItem {...distribution} />
        </Fragment>
      ))}
    </PaymentCard>
  )
}

function DistributionItem({ amount, allySlug, allyDetail }: Payment['distributions'][number]) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Avatar.Image size="md" {...useAllyLogo(allyDetail?.logo)} />
      <Typography variant="BodySmDefault" style={styles.name}>
        {allyDetail?.name || allySlug}
      </Typography>
      <Typography variant="TitleSmDefault">{formatCurrency(amount, 2)}</Typography>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  line: { height: 1, marginVertical: theme.Spacing8, backgroundColor: theme.ColorBackgroundBaseStrongest },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingHorizontal: theme.Spacing8 },
}))
