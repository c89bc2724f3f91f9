import { Icon, IconName, Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ModalButton, ModalText } from './ModalText'

export const infoItems = ['info-item-1', 'info-item-2', 'info-item-3', 'info-item-4'] as const

/** What the larger credit buys. */
export const categories = [
  { name: 'zuveri.educational-cards-modal.tech', icon: IconName.Monitor },
  { name: 'zuveri.educational-cards-modal.cell-phone', icon: IconName.DeviceMobileCamera },
  { name: 'zuveri.educational-cards-modal.home', icon: IconName.Desk },
  { name: 'zuveri.educational-cards-modal.electro', icon: IconName.Oven },
] as const

export function ZuveriCreditInfoModal({ goToShop }: { goToShop: () => void }) {
  const { t } = useTranslation('feature-module-lending')
  const text = (key: string) => t(`zuveri.educational-cards-modal.${key}`)
  const styles = useStyles()
  return (
    <>
      <Modal.Content>
        <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {text('title')}
        </Typography>
        {infoItems.map((item) => (
          <ModalText key={item}>• {text(item)}</ModalText>
        ))}
        <ModalText color="ColorTextBaseStrong">{text('warning-message-grande')}</ModalText>
        <View style={styles.grid}>
          {categories.map(({ name, icon }) => (
            <View key={name} style={styles.category}>
              <Icon name={icon} color="ColorIconPrimaryDefault" />
              <ModalText color="ColorTextBaseStrong">{t(name)}</ModalText>
            </View>
          ))}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <ModalButton onPress={() => goToShop()}>{text('go-to-purchase')}</ModalButton>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing12, marginTop: theme.Spacing16 },
  category: {
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    gap: theme.Spacing8,
    padding: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
}))
