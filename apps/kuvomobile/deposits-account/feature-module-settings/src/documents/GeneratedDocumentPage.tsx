import { ScreenStatus } from '@kuvo/deposits-ui-components'
import { IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Components } from '../components/Components'
import { Heading } from '../components/Heading'
import { PageSkeleton } from '../components/PageSkeleton'
import { SettingsLayout } from '../layout/SettingsLayout'
import { SendFooter } from './SendFooter'
import type { useGeneratedDocuments } from './useGeneratedDocuments'

interface GeneratedDocumentPageProps {
  words: {
    title: string
    description: string
    'empty-description': string
    footer: { 'send-statement-button': string }
    'error-state': { title: string; description: string; 'close-button': string }
  }
  documents: ReturnType<typeof useGeneratedDocuments>
  /** What else is to be chosen. */
  children?: ReactNode
}

/** A document that is chosen by its period and sent by e-mail. */
export function GeneratedDocumentPage({ words, documents, children }: GeneratedDocumentPageProps) {
  const styles = useStyles()
  const { statuses, availableYears, selectedYear, handleSelectYear, isChosen, ...sending } = documents
  if (statuses.isLoading) return <PageSkeleton blocks={[64, 64]} />
  if (statuses.isError) {
    const { title, description, 'close-button': close } = words['error-state']
    return (
      <SettingsLayout>
        <ScreenStatus
          icon={IconName.Warning}
          title={title}
          subtitle={description}
          closeButtonLabel={close}
          onClose={documents.handleGoBack}
        />
      </SettingsLayout>
    )
  }
  if (statuses.isEmpty) {
    return (
      <SettingsLayout>
        <Heading title={words.title}>{words['empty-description']}</Heading>
      </SettingsLayout>
    )
  }
  return (
    <SettingsLayout>
      <View style={styles.content}>
        <Heading title={words.title}>{words.description}</Heading>
        <Components.YearSelector
          availableYears={availableYears}
          selectedYear={selectedYear}
          handleSelectYear={handleSelectYear}
        />
        {children}
      </View>
      <SendFooter {...sending} label={words.footer['send-statement-button']} disabled={!isChosen}>
        <Components.OldDocumentsCard />
      </SendFooter>
    </SettingsLayout>
  )
}

const useStyles = makeStyles(({ spacing }) => ({ content: { flexGrow: 1, gap: spacing[24] } }))
