/*
 * Draws the home's four tabs with LoadingState in each, and hides the splash screen once they are
 * mounted. The tabs need a navigation container, so the frame brings one of its own, cut off from
 * any container around it by NavigationIndependentTree. That container leaves the browser's
 * document title alone.
 */
import { JourneyTabs } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { outOfReach } from '@kuvo/ui-primitives'
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import { hide } from 'expo-splash-screen'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { LoadingState } from './LoadingState'

/**
 * Kept outside the component, so the tabs get the same function on each render.
 */
const getComponent = () => LoadingState

/**
 * The home while the session of whoever comes back is renewed: its tabs and the places of what comes. Nothing in it is
 * anybody's yet, and nothing can be pressed.
 */
export function HomeFrame() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'tabs' })
  useEffect(() => hide(), [])
  return (
    <View {...outOfReach()} style={styles.frame}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <JourneyTabs
            tabs={[
              { name: 'home', label: t('home'), icon: [IconName.Home, IconName.HomeFilled], getComponent },
              { name: 'marketplace', label: t('marketplace'), icon: [IconName.Bag, IconName.BagFilled], getComponent },
              {
                name: 'cart',
                label: t('cart'),
                icon: [IconName.ShoppingCart, IconName.ShoppingCartFilled],
                getComponent,
              },
              { name: 'credits', label: t('credits'), icon: [IconName.Wallet, IconName.WalletFilled], getComponent },
            ]}
          />
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  )
}

/**
 * LoadingState holds an avatar that navigates when pressed. Without `pointerEvents: 'none'` such a
 * press would reach this temporary tree.
 */
const styles = StyleSheet.create({ frame: { flex: 1, pointerEvents: 'none' } })
