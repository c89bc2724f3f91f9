import { Header } from '@kuvo/ui-components-mobile'
import { Icon, IconName } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** Back to the previous screen of the navigator that shows it. */
export function BackButton() {
  const { t } = useTranslation('ui-kit')
  const navigation = useKuvoNavigation()
  return (
    <Header.NavButton
      aria-label={t('back')}
      iconLeft={<Icon name={IconName.Left} color="interactive" />}
      onPress={() => navigation.goBack()}
    />
  )
}
