import { EmptyState, Page } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute, useWayBack } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** In the place of a feature that isn't there yet, under its own route: says what it will be. */
export function ComingSoonScreen() {
  const { name, params } = useKuvoRoute<{ onBack?: () => void } | undefined>()
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'comingSoon' })
  const wayBack = useWayBack()
  return (
    <Page title={t(`${name}.title`)} onBack={params?.onBack ?? wayBack}>
      <View style={useStyles().body}>
        <EmptyState title={t('title')} description={t(`${name}.description`)} />
      </View>
    </Page>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { flex: 1, paddingHorizontal: theme.Spacing24, paddingBottom: 86 },
}))
