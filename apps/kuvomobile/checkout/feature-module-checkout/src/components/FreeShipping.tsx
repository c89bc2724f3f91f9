import { formatCurrency } from '@kuvo/currency-util-format'
import { ProgressBar } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import { freeShippingOf } from '../cart/freeShipping'
import type { SellerGroup } from '../data/types'

const Container = ({ completed = false, style, ...rest }: ViewProps & { completed?: boolean }) => {
  const styles = useStyles()
  return <View {...rest} style={[styles.container, completed && styles.completed, style]} />
}
const CompleteContent = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[useStyles().completeContent, style]} />
)
const Title = (props: TextProps) => <Text.Title variant="group" color="success" {...props} />
const Description = (props: TextProps) => <Text.Legal {...props} />
const ProgressBarContainer = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().progress, style]} />

/** A band on top of a seller's card: what is missing for free shipping. */
function Strip({ group }: { group: Pick<SellerGroup, 'items' | 'freeShippingInfo'> }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.free-shipping-bar-new' })
  const shipping = freeShippingOf(group)
  if (!shipping) return null
  if (shipping.isUnlocked) {
    return (
      <Container completed>
        <CompleteContent>
          <Icon name={IconName.Truck} color="success" size={20} />
          <Title>{t('unlocked')}</Title>
        </CompleteContent>
      </Container>
    )
  }
  return (
    <Container>
      <Description>{t('missing', { amount: formatCurrency(shipping.remaining) })}</Description>
      <ProgressBarContainer>
        <ProgressBar.Success aria-label={t('progress')} percentage={shipping.progress} />
      </ProgressBarContainer>
    </Container>
  )
}

export const FreeShipping = Object.assign(Strip, {
  Container,
  CompleteContent,
  Title,
  Description,
  ProgressBarContainer,
})

const useStyles = makeStyles((theme) => ({
  container: {
    padding: theme.Spacing16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#F7F9FA',
  },
  completed: { backgroundColor: theme.color.background.success.weaker },
  completeContent: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
  progress: { paddingVertical: 8 },
}))
