import { Avatar, type AvatarColor, Button, Icon, type IconName, Text } from '@kuvo/ui-kit'
import { colors, spacing } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface NoticeProps {
  color: AvatarColor
  icon: IconName
  kind: 'non-existing-error' | 'session-expired'
}

/** Says why there is no process to show. Both buttons lead back. */
export function JourneyNotice({ color, icon, kind }: NoticeProps) {
  const { t } = useTranslation('feature-journey-orchestrator', {
    keyPrefix: `components.orchestrator-feedback.${kind}`,
  })
  const navigation = useKuvoNavigation()
  const insets = useSafeAreaInsets()
  const goBack = () => navigation.goBack()
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.header}>
        <Button.Secondary isSquare aria-label={t('button')} onPress={goBack}>
          <Icon name="close" size={20} color="kuvo" intensity="700" />
        </Button.Secondary>
      </View>
      <View style={styles.body}>
        <View style={styles.content}>
          <Avatar.Icon size="md" color={color} icon={<Icon name={icon} color={color} />} />
          <Text.Title variant="screen">{t('title')}</Text.Title>
          <Text.Body variant="large" intensity="600">
            {t('description')}
          </Text.Body>
        </View>
        <Button.Primary isFullWidth onPress={goBack}>
          {t('button')}
        </Button.Primary>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.system[50], paddingHorizontal: spacing[6] },
  header: { flexDirection: 'row', justifyContent: 'flex-end', paddingVertical: spacing[3] },
  body: { flex: 1, justifyContent: 'space-between', paddingBottom: spacing[10] },
  content: { gap: spacing[4] },
})
