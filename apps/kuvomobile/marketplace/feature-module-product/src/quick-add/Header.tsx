import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface HeaderProps {
  completeName: string
  handleCloseModal: () => void
}

export function Header({ completeName, handleCloseModal }: HeaderProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details-modal' })
  const styles = useStyles()
  return (
    <View style={styles.row}>
      {completeName ? (
        <Text.Title variant="section" color="neutral" role="heading" numberOfLines={3} style={styles.title}>
          {completeName}
        </Text.Title>
      ) : null}
      <Touchable
        testID="product-details-modal-close-button"
        aria-label={t('close')}
        activeOpacity={0.8}
        onPress={handleCloseModal}
        style={styles.close}
      >
        <Icon name="close" size={24} color="interactive" />
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing16 },
  title: { flex: 1 },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', marginLeft: 'auto' },
}))
