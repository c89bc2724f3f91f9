import { useOpenRepayment } from '@kuvo/feature-module-repayment'
import { Amount, Touchable } from '@kuvo/ui-components'
import { Tag, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ArrowMark } from '../../widgets/ArrowMark'

interface MiniRepayCardProps {
  /** What the amount is, and until when. */
  title: string
  /** Pesos. */
  amount?: number
  tag?: { label: string; colorScheme: ComponentProps<typeof Tag>['colorScheme'] }
  description?: string
  /** There is nothing to pay now, or it pays itself. */
  isQuiet?: boolean
}

/** One press leads to paying. */
export function MiniRepayCard({ title, amount, tag, description, isQuiet }: MiniRepayCardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'mini-repay' })
  const styles = useStyles()
  const repay = useOpenRepayment(null)
  return (
    <Touchable onPress={repay} style={styles.miniContainer}>
      <View style={styles.informationContainer}>
        {tag && (
          <Tag variant="filled" colorScheme={tag.colorScheme} style={styles.tag}>
            {tag.label}
          </Tag>
        )}
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {title}
        </Typography>
        {amount !== undefined && <Amount value={amount} size="medium" />}
        {description && (
          <Typography variant="CaptionSmDefault" color="ColorTextBaseDefault">
            {description}
          </Typography>
        )}
      </View>
      <View style={styles.arrowContainer}>
        <ArrowMark isQuiet={isQuiet} label={isQuiet ? undefined : t('pay')} />
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  miniContainer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing8,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: borderRadius.xl,
    backgroundColor: colors.neutral[50],
  },
  informationContainer: { flex: 5, gap: theme.Spacing4 },
  tag: { alignSelf: 'flex-start', marginBottom: theme.Spacing4 },
  // A fifth of a narrow phone is less than the arrow.
  arrowContainer: { flex: 1, minWidth: theme.Size48, alignItems: 'flex-end' },
}))
