import { Header } from '@kuvo/ui-components-mobile'
import { Icon, IconName } from '@kuvo/ui-kit'
import { useKuvoNavigation } from '@kuvo/util-navigation'

/** Back to the previous screen of the navigator that shows it. */
export function BackButton() {
  const navigation = useKuvoNavigation()
  return (
    <Header.NavButton
      iconLeft={<Icon name={IconName.Left} color="interactive" />}
      onPress={() => navigation.goBack()}
    />
  )
}
