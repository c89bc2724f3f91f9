import { Touchable } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { FeatureModuleDepositsSettingsRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'

interface Channel {
  icon: IconName
  title: string
  description: string
  onPress: () => void
}

export function useCustomerServiceChannels(): { channels: Channel[] } {
  const { email, whatsapp, 'consumer-advocate': advocate } = useWords('customer-service').channels
  const navigation = useKuvoNavigation()
  const { channels, handleEmailContactCF, handleWhatsappContactCF } = useContactSupport()
  return {
    channels: [
      {
        icon: IconName.EnvelopeSimple,
        title: email.title,
        description: channels.kuvo_email_cf,
        onPress: handleEmailContactCF,
      },
      {
        icon: IconName.Whatsapp,
        title: whatsapp.title,
        description: channels.kuvo_whatsapp_to_show_cf,
        onPress: () => handleWhatsappContactCF({ text: whatsapp.message }),
      },
      {
        icon: IconName.User,
        ...advocate,
        onPress: () => navigation.navigate(FeatureModuleDepositsSettingsRoutes.CONSUMER_ADVOCATE),
      },
    ],
  }
}

export function CustomerService() {
  const styles = useStyles()
  const words = useWords('customer-service')
  const navigation = useKuvoNavigation()
  const { channels } = useCustomerServiceChannels()
  return (
    <SettingsLayout>
      <View style={styles.heading}>
        <Icon name={IconName.Question} size={48} />
        <Text.Title variant="screen" align="center">
          {words.title}
        </Text.Title>
        <Text.Body variant="large" align="center">
          {words.subtitle}
        </Text.Body>
      </View>
      <ChannelList channels={channels} />
      <Button.Secondary isFullWidth onPress={() => navigation.goBack()}>
        {words.actions['go-back-label']}
      </Button.Secondary>
    </SettingsLayout>
  )
}

const ChannelList = ({ channels }: { channels: readonly Channel[] }) => (
  <View style={useStyles().list}>
    {channels.map((channel) => (
      <ChannelItem key={channel.title} channel={channel} />
    ))}
  </View>
)

function ChannelItem({ channel: { icon, title, description, onPress } }: { channel: Channel }) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.channel}>
      <Icon name={icon} size={24} />
      <View style={styles.texts}>
        <Text.Body variant="large" intensity="strong">
          {title}
        </Text.Body>
        <Text.Body>{description}</Text.Body>
      </View>
      <Icon name={IconName.Right} size={24} />
    </Touchable>
  )
}

const useStyles = makeStyles(({ spacing }) => ({
  heading: { alignItems: 'center', gap: spacing[12], paddingVertical: spacing[24] },
  list: { flexGrow: 1 },
  channel: { width: '100%', minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: spacing[16] },
  texts: { flex: 1 },
}))
