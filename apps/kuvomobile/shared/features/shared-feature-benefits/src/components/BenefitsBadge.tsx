/*
 * Draws a small pill with the icon of an instalment offer, and with a title beside it if asked.
 * One comparison with the "3x0" variant settles both the icon and the spoken label, so the two
 * can't disagree.
 */
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { BenefitsBadgeVariant } from '../vocabulary'
import { TemporaryIncentivesColors } from './TemporaryIncentivesColors'

interface BenefitsBadgeProps {
  /**
   * Adds the title before the icon; the spoken label stays the same.
   */
  hasText?: boolean
  /** Any other is drawn as "6x0". */
  variant?: BenefitsBadgeVariant | (string & {})
}

/**
 * `accessible` makes the pill one element for a screen reader, which then reads the label in place
 * of the parts.
 */
export function BenefitsBadge({ hasText = false, variant }: BenefitsBadgeProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'benefits-badge' })
  const styles = useStyles()
  const is3x0 = variant === BenefitsBadgeVariant['3x0']
  return (
    <View accessible aria-label={t(is3x0 ? 'three' : 'six')} style={styles.pill}>
      {hasText && (
        <Text.Title variant="caption" intensity="stronger">
          {t('title')}
        </Text.Title>
      )}
      <Icon name={is3x0 ? IconName.ThreeZero : IconName.SixZero} intensity="strong" />
    </View>
  )
}

/**
 * `alignSelf` keeps the pill as wide as its content where a column would stretch it.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, size }, ...theme }) => ({
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    height: size[24],
    gap: theme.Spacing4,
    paddingHorizontal: theme.Spacing8,
    borderRadius: borderRadius.full,
    backgroundColor: TemporaryIncentivesColors.benefitsBadge,
  },
}))
