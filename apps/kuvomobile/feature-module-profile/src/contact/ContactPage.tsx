import { ItemList, Page } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { useSupport } from './useSupport'

interface ContactPageProps {
  title: string
  description: string
  /** What waits to be sent, where the channel can carry it. */
  message?: string
  children?: ReactNode
}

/** The channels to support, each with its address: whoever can't open the app for it can still write there. */
export function ContactPage({ title, description, message, children }: ContactPageProps) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'contact-us' })
  const styles = useStyles()
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text.Body variant="large">{description}</Text.Body>
        <ItemList
          items={useSupport().map(({ option, address, write }) => ({
            title: t(`channels.${option}`),
            description: address,
            onPress: () => write(message),
          }))}
        />
        {children}
      </ScrollView>
    </Page>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingBottom: 38 },
}))
