import { FeatureItem } from '@kuvo/deposits-ui-components'
import { IconName, Text } from '@kuvo/ui-kit'
import { CONSUMER_ADVOCATE_DATA } from '@kuvo/util-contact-channels'
import { StyleSheet, View } from 'react-native'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'

interface Item {
  subtitle?: string
  value: string
}

export function useConsumerAdvocate(): { information: { icon: IconName; title?: string; items: Item[] }[] } {
  const { sections } = useWords('consumer-advocate')
  const { principal, deputy, contact, schedule } = CONSUMER_ADVOCATE_DATA
  return {
    information: [
      {
        icon: IconName.User,
        items: [principal, deputy].map(({ title, name }) => ({ subtitle: title, value: name })),
      },
      {
        icon: IconName.HeadsetMic,
        title: sections['contact-data'],
        items: [
          { subtitle: sections.address, value: contact.address },
          { subtitle: sections.phone, value: contact.phone },
          { subtitle: sections.email, value: contact.email },
          { subtitle: sections.website, value: contact.website },
        ],
      },
      { icon: IconName.EventUpcoming, title: sections.schedule, items: [{ value: schedule.hours }] },
    ],
  }
}

export function ConsumerAdvocate() {
  const { title } = useWords('consumer-advocate')
  const { information } = useConsumerAdvocate()
  return (
    <SettingsLayout>
      <Text.Title variant="screen">{title}</Text.Title>
      {information.map((section, index) => (
        <FeatureItem
          key={section.icon}
          iconName={section.icon}
          title={section.title}
          showDivider={index < information.length - 1}
        >
          <Items items={section.items} />
        </FeatureItem>
      ))}
    </SettingsLayout>
  )
}

const Items = ({ items }: { items: readonly Item[] }) => (
  <View style={styles.items}>
    {items.map(({ subtitle, value }) => (
      <View key={value}>
        {subtitle && (
          <Text.Body variant="large" intensity="strong">
            {subtitle}
          </Text.Body>
        )}
        <Text.Body variant="large" selectable>
          {value}
        </Text.Body>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({ items: { gap: 8 } })
