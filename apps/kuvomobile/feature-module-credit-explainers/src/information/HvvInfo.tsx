import { LendingModuleConstants } from '@kuvo/feature-module-lending'
import { Icon, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoModal } from './InfoModal'
import { TextLink } from './TextLink'
import { useInfoModal } from './useInfoModal'

export function HvvInfoHandler({ children }: { children: ReactNode }) {
  const open = useInfoModal(LendingModuleConstants.MODAL_EVENTS.HVV_MODAL, HvvInfoModal)
  return <TextLink onPress={open}>{children}</TextLink>
}

/** The credit line for small purchases that people make often. */
function HvvInfoModal({ onCloseModal }: { onCloseModal: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'cupo.hvv-info-modal' })
  const styles = useStyles()
  return (
    <InfoModal title={t('title')} cta={t('cta')} onCloseModal={onCloseModal}>
      <Typography variant="BodySmDefault" color="ColorTextBaseStrong">
        {t('description')}
      </Typography>
      <View style={[styles.row, styles.centred]}>
        <Icon name="lightning" size="sm" />
        <Typography variant="BodySmDefault" color="ColorTextBaseStrong" style={styles.text}>
          {t('information-one')}
        </Typography>
      </View>
      <View style={styles.row}>
        <Icon name="basket" size="sm" />
        <Typography variant="BodySmDefault" color="ColorTextBaseStrong" style={styles.text}>
          {t('information-two')}
        </Typography>
      </View>
    </InfoModal>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.Spacing12, marginTop: theme.Spacing4 },
  centred: { alignItems: 'center' },
  text: { flex: 1 },
}))
