import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { getSectionIcon } from './getSectionIcon'
import type { ValuePropositionSection } from './mapValuePropositionModalSections'

interface ValuePropositionModalProps {
  hideModal: () => void
  title: string
  sections?: ValuePropositionSection[]
  /** Of the terms, to which a section may link. */
  tycUrl?: string
}

/** The content of a dialog: why to buy here. */
export function ValuePropositionModal({ hideModal, title, sections, tycUrl }: ValuePropositionModalProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'value-proposition-modal' })
  const styles = useStyles()
  if (!sections?.length) return null
  return (
    <>
      <Modal.Header>
        <Text.Title variant="section">{title}</Text.Title>
      </Modal.Header>
      <Modal.Content contentContainerStyle={styles.sections}>
        {sections.map((section) => (
          <View key={`${section.type} ${section.title}`} style={styles.section}>
            <Icon name={getSectionIcon(section.type)} color="info" />
            <View style={styles.texts}>
              <Text.Title>{section.title}</Text.Title>
              <Text.Body>
                {section.description}
                {section['description-link'] && ' '}
                {section['description-link'] && (
                  <Text.Body color="interactive" onPress={() => tycUrl && openURLExternally(tycUrl)}>
                    {section['description-link']}
                  </Text.Body>
                )}
              </Text.Body>
            </View>
          </View>
        ))}
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth onPress={hideModal}>
          {t('understand-button')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  sections: { gap: theme.Spacing24 },
  section: { flexDirection: 'row', gap: theme.Spacing12 },
  texts: { flex: 1, gap: theme.Spacing4 },
}))
