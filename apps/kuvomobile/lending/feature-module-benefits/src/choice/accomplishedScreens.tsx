import { Text, type TextProps } from '@kuvo/ui-kit'
import { colors, gradients, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentProps } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useChosenBenefit } from '../aggregation/useChosenBenefit'
import { BenefitsComponents } from '../fragments/BenefitsComponents'
import { PrizeScene } from '../pictures/PrizeScene'
import { BenefitDefinitionType } from '../vocabulary/benefitEnums'

interface AccomplishedScreenProps {
  title: string
  caption: string
  handleClose: () => void
}

interface Look {
  type: BenefitDefinitionType
  ground: Pick<ComponentProps<typeof LinearGradient>, 'colors' | 'locations'>
  caption?: Pick<TextProps, 'color' | 'intensity'>
  headline: 'screen' | 'section'
}

const accomplishedWith = ({ type, ground, caption, headline }: Look) =>
  function AccomplishedScreen({ title, caption: words, handleClose }: AccomplishedScreenProps) {
    const styles = useStyles()
    const { top, bottom } = useSafeAreaInsets()
    const { width, height } = useWindowDimensions()
    const { refreshChosenBenefit } = useChosenBenefit()
    /** What lies behind shows the choice already. */
    const close = async () => {
      await refreshChosenBenefit()
      handleClose()
    }
    return (
      <LinearGradient {...ground} style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, 38) }]}>
        <BenefitsComponents.CloseButton handleClose={() => void close()} />
        <View style={styles.content}>
          <PrizeScene type={type} width={Math.min(300, width - 48, height * 0.4)} />
          <Text.Body variant="large" align="center" intensity="strong" {...caption}>
            {words}
          </Text.Body>
          <Text.Title variant={headline} role="heading" align="center">
            {title}
          </Text.Title>
        </View>
      </LinearGradient>
    )
  }

/** The benefit that somebody chose, with nothing else on the screen. */
export const AccomplishedCreditLineIncrease = accomplishedWith({
  type: BenefitDefinitionType.CREDIT_LINE_INCREASE,
  ground: gradients.dawn,
  headline: 'screen',
})

export const AccomplishedFixedDiscount = accomplishedWith({
  type: BenefitDefinitionType.FIXED_DISCOUNT,
  ground: { colors: [colors.orange[100], colors.neutral[50]] },
  caption: { color: 'neutral' },
  headline: 'section',
})

export const AccomplishedPercentageDiscount = accomplishedWith({
  type: BenefitDefinitionType.PERCENTAGE_DISCOUNT,
  ground: { colors: [colors.kuvo[100], colors.neutral[50]] },
  headline: 'section',
})

const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
  },
}))
