import { RetryNotice } from '@kuvo/ui-components'
import { Icon, IconName, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useBreBContext } from '../../zone/BreBContext'
import { useRegisterKey } from '../registration/useRegisterKey'
import { Fragments } from './Fragments'

const Loading = () => (
  <View aria-busy style={useStyles().middle}>
    <Loader size="lg" />
  </View>
)

function ErrorState() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b.keys-availability.error' })
  const { readKeys } = useBreBContext()
  return (
    <RetryNotice onRetry={() => void readKeys().catch(() => {})} style={useStyles().middle}>
      <Icon name={IconName.Error} size={48} />
      <Text.Title variant="section" align="center">
        {t('title')}
      </Text.Title>
      <Text.Body align="center">{t('description')}</Text.Body>
    </RetryNotice>
  )
}

interface OptimalProps {
  title: string
  description: string
}

function Optimal({ title, description }: OptimalProps) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b.keys-availability.optimal' })
  const { keysAlreadyRegistered, keysAvailableToRegister, keysNotAvailableToRegister } = useBreBContext().data
  const register = useRegisterKey()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  const lists = [
    { variant: 'registered', data: keysAlreadyRegistered, title: t('keys-already-registered.title') },
    { variant: 'available', data: keysAvailableToRegister, title: t('available-keys.title') },
    { variant: 'unavailable', data: keysNotAvailableToRegister, title: t('unavailable-keys.title') },
  ] as const
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
      <View style={styles.heading}>
        <Text.Title variant="screen">{title}</Text.Title>
        <Text.Body variant="large" intensity="weak">
          {description}
        </Text.Body>
      </View>
      {lists.map(
        (list) =>
          list.data.length > 0 && (
            <Fragments.KeysList key={list.variant} {...list} onRegister={(item) => void register(item)} />
          ),
      )}
    </ScrollView>
  )
}

export const UiStates = { Error: ErrorState, Loading, Optimal }

const useStyles = makeStyles((theme) => ({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing24,
  },
  page: { flexGrow: 1, gap: theme.Spacing32, paddingHorizontal: theme.Spacing24 },
  heading: { gap: theme.Spacing8 },
}))
