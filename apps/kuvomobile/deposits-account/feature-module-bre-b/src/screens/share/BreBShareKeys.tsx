import { BreBKeyStatus } from '@kuvo/shared-bff-util-documents'
import { useShareLinks } from '@kuvo/shared-hooks'
import { EmptyState, Touchable } from '@kuvo/ui-components'
import { SceneKey } from '@kuvo/ui-icons'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Components } from '../../components/Components'
import { useBreBContext } from '../../zone/BreBContext'
import { useKeyTypeLabel } from '../../zone/keyTypes'
import { Layout } from '../../zone/Layout'
import { UiStates } from '../keys/UiStates'
import { useOpenRegistration } from '../onboarding/useOpenRegistration'

/** The keys that take money, for whoever is to send some. */
export function BreBShareKeys() {
  const { isErrorGettingKeys, isLoadingKeys } = useBreBContext().status
  return (
    <Layout.Wrapper>
      <Layout.Header />
      {isErrorGettingKeys ? <UiStates.Error /> : isLoadingKeys ? <UiStates.Loading /> : <ActiveKeys />}
    </Layout.Wrapper>
  )
}

function ActiveKeys() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.share-keys' })
  const { keysAlreadyRegistered } = useBreBContext().data
  const { shareLink } = useShareLinks()
  const openRegistration = useOpenRegistration()
  const labelOf = useKeyTypeLabel()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  const keys = keysAlreadyRegistered.flatMap(({ registeredKey }) =>
    registeredKey?.status === BreBKeyStatus.Active ? [registeredKey] : [],
  )
  if (keys.length === 0) {
    return (
      <EmptyState
        Scene={SceneKey}
        title={t('empty.title')}
        description={t('empty.description')}
        action={
          <Button.Secondary size="sm" onPress={openRegistration}>
            {t('empty.action')}
          </Button.Secondary>
        }
      />
    )
  }
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
      <View style={styles.heading}>
        <Text.Title variant="screen">{t('title')}</Text.Title>
        <Text.Body variant="large" intensity="weak">
          {t('description')}
        </Text.Body>
      </View>
      {keys.map(({ id, type, value }) => (
        <View key={id} style={styles.card}>
          <View style={styles.key}>
            <Text.Body intensity="weak">{labelOf(type)}</Text.Body>
            <Text.Title>{value}</Text.Title>
          </View>
          <View style={styles.actions}>
            <Components.CopyPressable keyValue={value} />
            <Touchable
              aria-label={t('share', { type: labelOf(type) })}
              hitSlop={8}
              onPress={() => void shareLink(t('message', { value }))}
            >
              <Icon name={IconName.ShareNetwork} color="interactive" />
            </Touchable>
          </View>
        </View>
      ))}
    </ScrollView>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  page: { paddingHorizontal: theme.Spacing24 },
  heading: { gap: theme.Spacing8, marginBottom: theme.Spacing24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing16,
    paddingVertical: theme.Spacing16,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[200],
  },
  key: { flex: 1, gap: theme.Spacing4 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
}))
