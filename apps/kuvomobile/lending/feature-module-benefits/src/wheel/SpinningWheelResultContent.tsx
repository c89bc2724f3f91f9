/*
 * Lays out the message that names a won discount: a title, the discount in front of a rising sun,
 * its last day, a button and the conditions. Texts are looked up under the prize's type first and
 * under the general prefix after that. It keeps no state of its own, and closing the message is
 * left to `onPress`.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { ampli } from '@kuvo/data-access-analytics'
import { Button, Text } from '@kuvo/ui-kit'
import { colors, fontSize, gradients, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { View } from 'react-native'
import { TermsConditionsLink } from '../fragments/TermsConditionsLink'
import { BenefitDescriptionItem } from '../fragments/words'
import { toKebabCase } from '../texts/toKebabCase'
import { useBenefitTexts } from '../texts/useBenefitTexts'

interface SpinningWheelResultContentProps {
  /**
   * Shown on one line. More than five characters take the `long` style: "25%" is `short`, "$
   * 50.000" is `long`.
   */
  discount: string
  /**
   * Already formatted; if it is empty, its line is left out.
   */
  expirationDate: string
  type?: string
  /** What a discount in per cent is worth at most, in pesos. */
  maxBenefitAmount?: number
  onPress: () => void
}

const texts = 'spinning-wheel.reward-details-modal'

export function SpinningWheelResultContent({
  discount,
  expirationDate,
  type,
  maxBenefitAmount,
  onPress,
}: SpinningWheelResultContentProps) {
  // For 'fixed_discount' the title is sought under `fixed-discount` within `texts`, then directly
  // under `texts`.
  const text = useBenefitTexts(`${texts}.${toKebabCase(type)}`, texts)
  const styles = useStyles()
  // The empty list reports the view once when the message appears, not on each render.
  useEffect(() => ampli.viewSpinningWheelResult(), [])
  // A cap adds the 'capped' context and the formatted amount to the second clause; with undefined
  // or 0 the plain wording stays.
  return (
    <View style={styles.content}>
      <Text.Title variant="section" align="center">
        {text('title')}
      </Text.Title>
      <LinearGradient colors={[colors.orange[50], colors.orange[200]]} style={styles.sky}>
        <LinearGradient {...gradients.sun} style={styles.sun} />
        <Text.Display
          intensity="strong"
          align="center"
          adjustsFontSizeToFit
          numberOfLines={1}
          style={discount.length > 5 ? styles.long : styles.short}
        >
          {discount}
        </Text.Display>
        <View style={styles.ground} />
      </LinearGradient>
      {expirationDate ? (
        <Text.Body variant="large" align="center">
          {text('expiration-date', { date: expirationDate })}
        </Text.Body>
      ) : null}
      <Button.Primary isFullWidth onPress={onPress}>
        {text('button-label')}
      </Button.Primary>
      <BenefitDescriptionItem icon="currency-exchange">{text('clausule-1')}</BenefitDescriptionItem>
      <BenefitDescriptionItem icon="currency-circle-dollar">
        {text('clausule-2', maxBenefitAmount ? { context: 'capped', amount: formatCurrency(maxBenefitAmount) } : {})}
      </BenefitDescriptionItem>
      <TermsConditionsLink />
    </View>
  )
}

/**
 * The sun is 168 high and hangs 84 below the sky's lower edge, so `overflow: 'hidden'` leaves just
 * its upper half, standing on the ground line.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  content: { gap: theme.Spacing16 },
  sky: {
    height: 124,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: theme.Spacing16,
    borderRadius: borderRadius.lg,
  },
  ground: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: theme.ColorTextBaseStrong,
  },
  short: textStyleOf(fontSize.moneyHero),
  long: textStyleOf(fontSize.moneyLarge),
  sun: { position: 'absolute', bottom: -84, width: 168, height: 168, borderRadius: borderRadius.full },
}))
