import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { TemporaryColors } from '@kuvo/ui-components'
import { Icon, RadioButton, Text } from '@kuvo/ui-kit'
import { byTouchAlone } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { numberToPercentage } from '@kuvo/utils'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'
import type { AccomplishBenefit } from '../data/documents'
import { PrizeScene } from '../pictures/PrizeScene'
import { BenefitDefinitionType } from '../vocabulary/benefitEnums'
import { CAROUSEL_CONFIG } from './carouselConfig'

interface CardProps {
  benefit: AccomplishBenefit
  /** It can only be looked at. */
  disabled: boolean
  isSelected?: boolean
  onPress: () => void
}

interface FrameProps extends CardProps {
  title: string
  description: string
  /** The words fade with the card. */
  hasDimmedWords?: boolean
}

function Frame({ benefit, disabled, isSelected = false, onPress, title, description, hasDimmedWords }: FrameProps) {
  const styles = useStyles()
  const words = hasDimmedWords && disabled && styles.dimmed
  return (
    // The radio button speaks for the card, which only makes it easier to hit.
    <Pressable {...byTouchAlone} disabled={disabled} onPress={onPress} style={[styles.card, disabled && styles.locked]}>
      <View style={styles.header}>
        <View style={disabled && styles.dimmed}>
          <PrizeScene type={benefit.benefit.type} width={144} />
        </View>
        {disabled ? (
          <View style={styles.lock}>
            <Icon name="lock" />
          </View>
        ) : (
          <RadioButton
            accessibilityLabel={`${title}. ${description}`}
            value={benefit.benefit.id ?? ''}
            checked={isSelected}
            onValueChange={onPress}
          />
        )}
      </View>
      <View style={styles.words}>
        <Text.Title variant="section" role="presentation" style={words}>
          {title}
        </Text.Title>
        <Text.Body variant="large" intensity="strong" style={words}>
          {description}
        </Text.Body>
      </View>
    </Pressable>
  )
}

const useCardTexts = (type: string) =>
  useTranslation('feature-module-lending', {
    keyPrefix: `benefits.choice.${type}.granting-user-action-required.blocked.transactions`,
  })

function CreditLineIncrease(props: CardProps) {
  const { t } = useCardTexts('credit-line-increase')
  const currentCupo = formatCurrency(useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo) ?? 0)
  const newCupo = formatCurrency(props.benefit.benefit.creditLineUpgrade ?? 0)
  return (
    <Frame {...props} title={t('title-selection')} description={t('details-selection', { currentCupo, newCupo })} />
  )
}

function FixedDiscount(props: CardProps) {
  const { t } = useCardTexts('fixed-discount')
  const fixedDiscount = formatCurrency(props.benefit.benefit.fixedDiscount ?? 0)
  const title = t('title-selection', { fixedDiscount })
  return <Frame {...props} hasDimmedWords title={title} description={t('details-selection')} />
}

function PercentageDiscount(props: CardProps) {
  const { t } = useCardTexts('percentage-discount')
  const { percentageDiscount, maxBenefitAmount } = props.benefit.benefit
  const title = t('title-selection', { percentageDiscount: numberToPercentage(percentageDiscount ?? 0) })
  const maximum = maxBenefitAmount ? { context: 'capped', amount: formatCurrency(maxBenefitAmount) } : {}
  return <Frame {...props} hasDimmedWords title={title} description={t('details-selection', maximum)} />
}

const cards: Record<string, ComponentType<CardProps>> = {
  [BenefitDefinitionType.CREDIT_LINE_INCREASE]: CreditLineIncrease,
  [BenefitDefinitionType.FIXED_DISCOUNT]: FixedDiscount,
  [BenefitDefinitionType.PERCENTAGE_DISCOUNT]: PercentageDiscount,
}

/** One of the benefits to choose from; other kinds aren't offered for a choice. */
function CardOf(props: CardProps) {
  const Card = cards[props.benefit.benefit.type]
  return Card ? <Card {...props} /> : null
}

export const VerticalBenefitCard = Object.assign(CardOf, { CreditLineIncrease, FixedDiscount, PercentageDiscount })

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  card: {
    width: CAROUSEL_CONFIG.WIDTH,
    minHeight: CAROUSEL_CONFIG.HEIGHT,
    justifyContent: 'space-between',
    gap: theme.Spacing24,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: TemporaryColors.OrangeBrandColor,
  },
  locked: { backgroundColor: theme.ColorBackgroundBaseStrong },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  lock: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral[50],
  },
  words: { gap: theme.Spacing8 },
  dimmed: { opacity: 0.5 },
}))
