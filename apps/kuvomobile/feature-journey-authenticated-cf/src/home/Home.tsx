import { CheckoutIntentOffer } from '@kuvo/feature-journey-orchestrator'
import { DepositsAccount } from '@kuvo/feature-module-deposits-account'
import { LendingModuleComponents } from '@kuvo/feature-module-lending'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useAuth } from '@kuvo/shared-state'
import { CFLayout, LegalDisclosure, NavbarBottomPadding, ProductCardWrapper } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { whenIdle } from '@kuvo/utils'
import { StatusBar } from 'expo-status-bar'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Dashboard } from './fragments/Dashboard'
import { GreetingUser } from './fragments/GreetingUser'
import { MiniSavingsAccount } from './fragments/MiniSavingsAccount'
import { VisibleAmountHandler } from './fragments/VisibleAmountHandler'
import { HomeProvider } from './HomeContext'
import { QrScanner, QrScannerEntry } from './qrPayment'
import { useNpsSurvey } from './useNpsSurvey'

/** What a saver has, at a glance. Only the card waits for the account: all else is there at once. */
export function Home() {
  useHideSplashScreen()
  useNpsSurvey()
  // Nobody waits for the camera's code at a till or for that of their account, nor for the home because of them.
  const [isStanding, setIsStanding] = useState(false)
  useEffect(
    () =>
      whenIdle(() => {
        setIsStanding(true)
        void QrScanner.read()
        void DepositsAccount.read()
      }),
    [],
  )
  return (
    <View style={StyleSheet.absoluteFill}>
      <HomeProvider>
        <OptimalHome />
      </HomeProvider>
      {isStanding && <QrScannerEntry />}
      <CheckoutIntentOffer />
    </View>
  )
}

function OptimalHome() {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'products' })
  const { firstName } = useAuth()
  const styles = useStyles()
  return (
    <CFLayout.Layout>
      <CFLayout.Header style={styles.header}>
        <StatusBar style="dark" />
        <GreetingUser name={firstName} />
      </CFLayout.Header>
      <CFLayout.Body style={styles.body}>
        <View style={styles.title}>
          <Text.Title variant="section">{t('title')}</Text.Title>
          <VisibleAmountHandler />
        </View>
        <View style={styles.products}>
          <ProductCardWrapper title={t('sas')}>
            <LendingModuleComponents.HomeSasCard />
          </ProductCardWrapper>
          <ProductCardWrapper title={t('cf')}>
            <MiniSavingsAccount />
          </ProductCardWrapper>
        </View>
        <Dashboard />
        <LegalDisclosure legalDisclosure={t('legal')} />
        <NavbarBottomPadding />
      </CFLayout.Body>
    </CFLayout.Layout>
  )
}

const useStyles = makeStyles((theme) => ({
  header: { paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing24 },
  body: { gap: theme.Spacing24, paddingVertical: theme.Spacing32, paddingHorizontal: theme.Spacing24 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing12 },
  products: { flexDirection: 'row', gap: theme.Spacing16 },
}))
