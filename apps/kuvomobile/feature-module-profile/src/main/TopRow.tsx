/*
 * Draws a row with a back button on the left, an invitation button on the right, or both. The back
 * button depends on whether a tab navigator surrounds the screen, the invitation on whether the
 * person is a guest. The invitation also carries the hint that points at it.
 */
import { useAuth } from '@kuvo/shared-state'
import { NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon } from '@kuvo/ui-kit'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentRef, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ReferralsPopover } from '../notifications/ReferralsPopover'
import { useIsInTab } from './useIsInTab'

/** The way back, where no tab bar leads on, and the way to invite somebody. */
export function TopRow() {
  const { isGuest } = useAuth()
  const navigation = useKuvoNavigation()
  const isInTab = useIsInTab()
  // The one case in which both halves would be missing; an empty row would still take up a gap in
  // the page's layout. A guest outside the tabs still gets the back button.
  if (isGuest && isInTab) return null
  return (
    <View style={styles.row}>
      {!isInTab && <NavigationButton icon="left" onPress={() => navigation.goBack()} />}
      {!isGuest && <Invitation />}
    </View>
  )
}

/**
 * Mounted for people with a session only. The popover marks its hint as shown as soon as its
 * effect runs, so mounting it for a guest would use the hint up.
 */
function Invitation() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'referrals' })
  const navigation = useKuvoNavigation()
  // The popover is placed by this view. With collapsable set to false Android keeps it as a native
  // view; otherwise it could be flattened away and leave nothing to measure.
  const place = useRef<ComponentRef<typeof View>>(null)
  return (
    <View ref={place} collapsable={false} style={styles.invitation}>
      <Button.Ghost
        size="sm"
        iconLeft={<Icon name="users" size={20} color="interactive" />}
        onPress={() => navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.REFERRALS)}
      >
        {t('entrance')}
      </Button.Ghost>
      <ReferralsPopover fromRef={place} />
    </View>
  )
}

// The icons, not their touch areas, line up with the texts below.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -8, marginBottom: -12 },
  invitation: { marginLeft: 'auto' },
})
