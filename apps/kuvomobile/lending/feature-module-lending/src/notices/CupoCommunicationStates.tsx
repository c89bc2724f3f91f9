import { ampli } from '@kuvo/data-access-analytics'
import { SystemBanner } from '@kuvo/ui-components'
import type { ModalOptions } from '@kuvo/ui-components-mobile-legacy'
import { useTranslation } from 'react-i18next'
import { CommunicationType } from './CommunicationType'
import { NoticeModal, type NoticeText } from './NoticeModal'

interface NoticeProps {
  showModal: (options: ModalOptions) => void
  markCommunicationAsRead: () => void
}

/** A banner that says what changed; its button opens the whole story. */
const noticeWith = (type: CommunicationType, text: NoticeText) =>
  function Notice({ showModal, markCommunicationAsRead }: NoticeProps) {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: `cupo-communication.${text.name}` })
    const open = () => {
      ampli.selectSystemBannerCta({ screenName: '', systemBannerType: type })
      showModal({
        mode: 'full-screen',
        content: <NoticeModal {...text} onExit={markCommunicationAsRead} />,
        onCancel: markCommunicationAsRead,
      })
    }
    return (
      <SystemBanner
        avatarColorScheme="primary"
        iconName="info"
        description={t('message')}
        buttonText={t('cta-text')}
        handlePress={open}
      />
    )
  }

export const CupoCommunicationStates = {
  CupoCanceled: noticeWith(CommunicationType.CUPO_CANCELED_BY_ECM_POLICY, {
    name: 'cupo-canceled',
    paragraphs: ['information-paragraph', 'information-paragraph-2'],
  }),
  CupoCanceledByDelinquency: noticeWith(CommunicationType.CUPO_CANCELED_BY_DELINQUENCY, {
    name: 'cupo-canceled-by-delinquency',
    paragraphs: ['information-paragraph', 'information-paragraph-2'],
  }),
  CupoDecreased: noticeWith(CommunicationType.CUPO_DECREASED, {
    name: 'cupo-decreased',
    paragraphs: ['information-paragraph', 'new-value-paragraph'],
  }),
  CupoNotAssigned: noticeWith(CommunicationType.CUPO_NOT_ASSIGNED, {
    name: 'cupo-not-assigned',
    paragraphs: ['information-paragraph', 'information-paragraph-2', 'information-paragraph-3'],
  }),
  IntroDowngrade: noticeWith(CommunicationType.INTRO_DOWNGRADE, {
    name: 'intro-downgrade',
    paragraphs: ['information-paragraph'],
  }),
  IntroDowngradeCupoDecreased: noticeWith(CommunicationType.INTRO_DOWNGRADE_CUPO_DECREASED, {
    name: 'intro-downgrade-cupo-decreased',
    paragraphs: ['information-paragraph', 'new-value-paragraph'],
  }),
}
