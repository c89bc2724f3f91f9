import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, Button, Icon } from '@kuvo/ui-kit'
import { Installation } from '@kuvo/util-environment'
import { openURLExternally } from '@kuvo/utils'
import { Trans, useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'

export interface NoticeText {
  /** Its texts stand below this key. */
  name: string
  paragraphs: string[]
}

/** What changed and what it means. The first marked words of a paragraph are its strong ones. */
export function NoticeModal({ name, paragraphs, onExit }: NoticeText & { onExit: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'cupo-communication' })
  const totalKuvoCupo = formatCurrency(useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo) ?? 0)
  const openTerms = () =>
    openURLExternally(t('cupo-terms-and-conditions-url', { address: Installation.KUVO_TERMS_URL }))
  return (
    <>
      <Modal.Content contentContainerStyle={styles.scrollableContentContainerStyle}>
        <Avatar.Icon color="primary" size="md" icon={<Icon name="info" color="interactive" />} />
        <Typography variant="HeadlineMdDefault" role="heading">
          {t(`${name}.modal.title`)}
        </Typography>
        {paragraphs.map((paragraph) => (
          <Typography key={paragraph} variant="BodySmDefault">
            <Trans
              t={t}
              i18nKey={`${name}.modal.${paragraph}`}
              values={{ totalKuvoCupo }}
              components={[<Typography key="strong" variant="BodySmStrong" />]}
            />
          </Typography>
        ))}
        <Typography variant="BodySmDefault">
          <Trans
            t={t}
            i18nKey={`${name}.modal.help-paragraph`}
            components={[
              <Typography
                key="terms"
                variant="BodySmStrong"
                color="ColorTextPrimaryDefault"
                role="link"
                onPress={() => void openTerms()}
              />,
            ]}
          />
        </Typography>
      </Modal.Content>
      <Modal.Footer>
        <Button.Primary isFullWidth onPress={onExit}>
          {t(`${name}.modal.cta-text`)}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

const styles = StyleSheet.create({ scrollableContentContainerStyle: { flexGrow: 1, justifyContent: 'center' } })
