import {
  ComponentColorScheme,
  ComponentSize,
  ComponentStyleVariant,
  IconName,
  Header as LegacyHeader,
  NavigationButton,
} from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { StyleSheet } from 'react-native'
import { AuthRoutes } from '../routes'

type HeaderProps = { showNavigation?: boolean; goBackRoute?: string }

/** The top bar of the account-creation screens. */
export function Header({ showNavigation = true, goBackRoute }: HeaderProps) {
  const navigation = useKuvoNavigation()

  function handleGoBack() {
    if (goBackRoute) {
      navigation.navigate(goBackRoute)
      return
    }
    navigation.reset({ index: 0, routes: [{ name: AuthRoutes.FEATURE_MODULE_IDENTITY_ACCOUNT_CREATION_START_SCREEN }] })
    // The only route left can't go back, so the navigator around this one does.
    navigation.goBack()
  }

  return (
    <LegacyHeader.Root style={styles.bar}>
      <LegacyHeader.LeftContent>
        {showNavigation && (
          <NavigationButton
            icon={IconName.Left}
            size={ComponentSize.MD}
            colorScheme={ComponentColorScheme.PRIMARY}
            variant={ComponentStyleVariant.SUBTLE}
            onPress={handleGoBack}
          />
        )}
      </LegacyHeader.LeftContent>
      <LegacyHeader.MainContent />
    </LegacyHeader.Root>
  )
}

const styles = StyleSheet.create({ bar: { backgroundColor: KuvoV2Light.ColorBackgroundBaseStrong } })
