import { formatExactCurrency, getDetailedCurrency } from '@kuvo/currency-util-format'
import {
  AnimatedButtonDescription,
  ConfirmationList,
  CurrencyV2,
  type SummaryGroup,
  SwipeButton,
} from '@kuvo/deposits-ui-components'
import { TagReplacer } from '@kuvo/ui-components'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { fontSize, makeStyles, textStyleOf } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface DefaultSummaryProps {
  title: string
  subtitle: string
  /** The subtitle is a title of its own, such as the recipient's name, or explains the first one. */
  subtitleVariant?: 'screen' | 'body'
  amount: number
  /** Missing while it isn't known. */
  gmfAmount?: number
  /** The amount holds the tax already. */
  isGmfIncluded?: boolean
  /** What the charge is called. */
  feesLabel: string
  summaryListItems: readonly SummaryGroup[]
  translationConfig: ComponentProps<typeof ConfirmationList>['translationConfig']
}

/** What somebody is about to pay: to whom, how much, with which tax, and the rest. */
function DefaultSummary({
  title,
  subtitle,
  subtitleVariant = 'screen',
  amount,
  gmfAmount,
  isGmfIncluded = false,
  feesLabel,
  summaryListItems,
  translationConfig,
}: DefaultSummaryProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.cash-out-confirmation' })
  const styles = useStyles()
  const isName = subtitleVariant === 'screen'
  return (
    <View>
      <View style={styles.titles}>
        <Text.Title variant="screen" intensity={isName ? 'weak' : 'strong'} role="heading">
          {title}
        </Text.Title>
        <Text.Title variant={subtitleVariant} intensity={isName ? 'strong' : 'weak'}>
          {subtitle}
        </Text.Title>
      </View>
      <CurrencyV2.Display
        variant="large"
        intensity="stronger"
        formatted={getDetailedCurrency(amount).formatted}
        style={styles.amount}
      />
      {gmfAmount !== undefined && (
        <Text.Body variant="large" intensity="weak">
          <TagReplacer
            text={t('fees', {
              context: isGmfIncluded ? 'included' : undefined,
              feesLabel,
              amount: formatExactCurrency(gmfAmount),
            })}
            tags={{ 0: <Text.Title variant="body" /> }}
          />
        </Text.Body>
      )}
      <ConfirmationList
        scrollEnabled={false}
        summaryListItems={summaryListItems}
        translationConfig={translationConfig}
      />
    </View>
  )
}

interface ConfirmationFooterProps {
  secondaryButton: { text: string; disabled?: boolean; onPress: () => void }
  primaryButton: {
    variant: 'neutral' | 'contrast'
    description: string
    text: string
    disabled?: boolean
    isLoading?: boolean
    onPress: () => unknown
  }
}

/** The way out, and the swipe that lets the money go. */
const ConfirmationFooter = ({ secondaryButton, primaryButton }: ConfirmationFooterProps) => (
  <>
    <Button.Secondary isFullWidth disabled={secondaryButton.disabled} onPress={() => secondaryButton.onPress()}>
      {secondaryButton.text}
    </Button.Secondary>
    <AnimatedButtonDescription
      variant={primaryButton.variant}
      disabled={primaryButton.disabled}
      description={primaryButton.description}
    >
      <SwipeButton.Primary
        isFullWidth
        thumbIcon={<Icon name="chevron-right" color="contrast" />}
        disabled={primaryButton.disabled}
        isLoading={primaryButton.isLoading}
        onSwipe={primaryButton.onPress}
      >
        {primaryButton.text}
      </SwipeButton.Primary>
    </AnimatedButtonDescription>
  </>
)

export const Fragments = { DefaultSummary, ConfirmationFooter }

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  titles: { gap: spacing[4], marginBottom: spacing[4] },
  amount: textStyleOf(fontSize.moneyHero),
}))
