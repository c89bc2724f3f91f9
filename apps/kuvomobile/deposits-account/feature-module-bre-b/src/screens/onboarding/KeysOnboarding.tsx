import { FeatureItem } from '@kuvo/deposits-ui-components'
import { SceneKey } from '@kuvo/ui-icons'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Layout } from '../../zone/Layout'
import { useOpenRegistration } from './useOpenRegistration'

/** What a key is, for whoever has none. */
export function KeysOnboarding() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.keys-onboarding' })
  const openRegistration = useOpenRegistration()
  const { height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  return (
    <Layout.Wrapper>
      <Layout.Header hasHelp />
      <ScrollView {...scrollByKeyboard} style={styles.fill} contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <SceneKey width={Math.min(200, Math.round(height * 0.22))} />
        </View>
        <Text.Title variant="screen">{t('title')}</Text.Title>
        <View>
          <FeatureItem
            showDivider
            iconName={IconName.DeviceMobile}
            title={t('what.title')}
            description={t('what.description')}
          />
          <FeatureItem
            showDivider
            iconName={IconName.TimerFast}
            title={t('when.title')}
            description={t('when.description')}
          />
          <FeatureItem iconName={IconName.Lock} title={t('control.title')} description={t('control.description')} />
        </View>
      </ScrollView>
      <View style={[styles.action, { paddingBottom: Math.max(bottom, 38) }]}>
        <Button.Primary isFullWidth onPress={openRegistration}>
          {t('continue')}
        </Button.Primary>
      </View>
    </Layout.Wrapper>
  )
}

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing16 },
  picture: { alignItems: 'center' },
  action: { paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
}))
