import { BaseCard } from '@kuvo/ui-components'
import { Avatar, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useUserInfo } from '../hooks/useUserInfo'
import { StepScreen } from '../layout/StepScreen'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'

export function PersonalInformationConfirmation() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', {
    keyPrefix: 'steps.personal-information-confirmation',
  })
  const { goToNextAction, events } = useDepositsAccountNavigationContext()
  const { handleWhatsappContactCF } = useContactSupport()
  function askForChange() {
    events.SELECT_CF_SUPPORT_CONTACT({ contactDetail: 'User contact information update' })
    handleWhatsappContactCF()
  }
  return (
    <StepScreen
      title={t('title')}
      description={t('description')}
      action={
        <Button.Secondary isFullWidth onPress={askForChange}>
          {t('actions.update-info')}
        </Button.Secondary>
      }
      submitLabel={t('actions.submit-button')}
      onSubmit={() => goToNextAction({})}
    >
      <PersonalInfo />
    </StepScreen>
  )
}

function PersonalInfo() {
  const { name, fullName, id, phone, email } = useUserInfo().dataProps
  const styles = useStyles()
  return (
    <BaseCard style={styles.card}>
      <View style={styles.person}>
        <Avatar.Initials name={name.value} color="primary" size="md" />
        <Text.Title variant="section" intensity="strong" align="center">
          {fullName.value}
        </Text.Title>
      </View>
      <ValueDescription {...id} />
      <ValueDescription {...phone} />
      <ValueDescription {...email} />
    </BaseCard>
  )
}

interface ValueDescriptionProps {
  label: string
  value?: string
  isValid: boolean
}

function ValueDescription({ label, value, isValid }: ValueDescriptionProps) {
  const styles = useStyles()
  if (!isValid) return null
  return (
    <View style={styles.row}>
      <Text.Body variant="large">{label}</Text.Body>
      <Text.Body variant="large" intensity="strong" align="right" style={styles.value}>
        {value}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { gap: theme.Spacing32, padding: theme.Spacing20 },
  person: { alignItems: 'center', gap: theme.Spacing12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing12 },
  value: { flex: 1 },
}))
