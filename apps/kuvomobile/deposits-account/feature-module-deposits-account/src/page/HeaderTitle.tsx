import { KuvoCfTag, Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDepositsAccountContext } from './DepositsAccountContext'

export function HeaderTitle() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'deposits-account' })
  const { actions } = useDepositsAccountContext()
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <View style={styles.title}>
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <View>
            <KuvoCfTag />
          </View>
        </View>
        <Touchable aria-label={t('info')} hitSlop={12} onPress={actions.handlePressInfoAccount} style={styles.subtitle}>
          <Text.Legal>{t('subtitle')}</Text.Legal>
          <Icon name={IconName.Info} size={16} />
        </Touchable>
      </View>
      <Touchable aria-label={t('settings')} hitSlop={12} onPress={actions.handlePressSettings}>
        <Icon name={IconName.GearSix} size={24} intensity="strong" />
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: theme.Spacing12 },
  titles: { flexShrink: 1 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.Spacing8 },
  subtitle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: theme.Spacing4 },
}))
