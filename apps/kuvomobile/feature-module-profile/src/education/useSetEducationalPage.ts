/*
 * Keeps the educational page that is shown and builds the profile rows that open one. Pressing a
 * row puts defaults, translated texts and that row's action together in the state, which the
 * caller gets back as `educationalPage`. Which rows there are depends on the role, on being a
 * guest and on the push preference.
 */
import { ampli } from '@kuvo/data-access-analytics'
import { MARKETPLACE_FILTER_SOURCE, UserRole, useAuth, useEnter } from '@kuvo/shared-state'
import { BenefitsRoutesNavigator, FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNotificationPreferences } from '../notifications/useNotificationPreferences'
import type { ProfileItem } from '../sections/types'
import type { EducationalPageProps } from './EducationalPage'
import { type EducationalModalType, educationalModalType } from './educationalModalType'

const { BENEFITS, BUY_PSE, FIRST_SHOP, NOTIFICATIONS_PUSH } = educationalModalType

const nothing = () => {}

/**
 * Both the first state and the base under each opened page, so nothing of the page before it is
 * left over.
 */
const closedPage: EducationalPageProps = {
  visible: false,
  modalStyle: BENEFITS,
  iconTextList: [],
  title: '',
  description: '',
  textOnPress: '',
  onPress: nothing,
  onClose: nothing,
}

/** Beside the points of a page, in their order. */
const icons: Partial<Record<EducationalModalType, string[]>> = {
  NOTIFICATIONS_PUSH: ['clock', 'wallet', 'truck'],
  BUY_PSE: ['storefront', 'bank', 'check'],
  FIRST_SHOP: ['user', 'wallet', 'bag'],
}

/** The page that lies over the profile, and the rows that open one. */
export function useSetEducationalPage() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'education' })
  const [educationalPage, setPage] = useState(closedPage)
  const { role, isGuest } = useAuth()
  const { signUp } = useEnter()
  const navigation = useKuvoNavigation()
  const { push, changeNotificationState } = useNotificationPreferences()

  // Turns off only `visible`: texts and picture stay, so the page doesn't go blank while it slides
  // away.
  const onClose = () => setPage((page) => ({ ...page, visible: false }))

  function openFirstShop() {
    ampli.selectGetPreapproval()
    signUp()
  }

  function seeStores() {
    // The page is a modal above the navigator, so it has to close or it would cover the screen
    // that opens next.
    onClose()
    ampli.selectSeeAllStores({ screenName: 'EDUCATIONAL_PAGE', componentName: BUY_PSE })
    navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS,
      params: {
        filters: [{ key: 'bnpn', value: 'true' }],
        filterSource: MARKETPLACE_FILTER_SOURCE.STORE,
        shouldCleanState: true,
      },
    })
  }

  function seeBenefits() {
    onClose()
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_PROFILE)
  }

  function activateNotifications() {
    onClose()
    // The result isn't waited for; the page has been told to close already.
    void changeNotificationState(true)
  }

  // Makes one row from a page type: `BUY_PSE` gives the name `buy_pse` and a title from
  // `BUY_PSE.row`. The `onPress` passed in belongs to the page's primary button, not to the row.
  const rowFor = (modalStyle: EducationalModalType, onPress: () => void): ProfileItem => ({
    name: modalStyle.toLowerCase(),
    title: t(`${modalStyle}.row`),
    list: 'ACTIVITY',
    // The order of the spreads counts: defaults, then translated texts, then the list, type and
    // handlers, which the texts therefore can't replace. Icons and points pair up by position, and
    // an icon without a point gets an empty text. `BENEFITS` has no icons, so its `iconTextList`
    // is undefined and `EducationalPage` turns to the option list.
    onPress() {
      const points = t(`${modalStyle}.points`, { returnObjects: true, defaultValue: [] }) as string[]
      setPage({
        ...closedPage,
        ...(t(`${modalStyle}.page`, { returnObjects: true }) as Partial<EducationalPageProps>),
        iconTextList: icons[modalStyle]?.map((icon, index) => ({ icon, text: points[index] ?? '' })),
        modalStyle,
        visible: true,
        onPress,
        secondaryOnPress: onClose,
        onClose,
      })
    },
  })

  // The rows keep this order, and the `BUY_PSE` row is there for everybody. The push preference is
  // compared strictly, so an undefined value doesn't bring up the invitation.
  return {
    educationalPage,
    entrances: [
      ...(isGuest ? [rowFor(FIRST_SHOP, openFirstShop)] : []),
      ...(role === UserRole.CLIENT_USER ? [rowFor(BENEFITS, seeBenefits)] : []),
      rowFor(BUY_PSE, seeStores),
      // Whoever has them needs no invitation.
      ...(!isGuest && push === false ? [rowFor(NOTIFICATIONS_PUSH, activateNotifications)] : []),
    ],
  }
}
