import { useAppDispatch, WallPage } from '@kuvo/shared-feature-lending'
import { MAIN_ACTIONS } from '@kuvo/shared-state'
import { LoadFailed, ToastProvider } from '@kuvo/ui-components'
import { Skeleton as Place, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { type LoanInGoodStanding, useLoansInGoodStanding } from '../data/certificates'
import { Header } from '../Header'
import { BackButton, Message, PageTitle } from '../parts'
import { ItemList } from './ItemList'

/** For each purchase without arrears, the paper that says so. */
export function GoodStandingCertificatesScreen() {
  const dispatch = useAppDispatch()
  useFocusEffect(
    useCallback(() => {
      dispatch(MAIN_ACTIONS.tabBarVisibility(false))
      return () => void dispatch(MAIN_ACTIONS.tabBarVisibility(true))
    }, [dispatch]),
  )
  return (
    <WallPage>
      <Certificates />
    </WallPage>
  )
}

function Certificates() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'good-standing-certificates' })
  const { loading, loansInGoodStanding, hasError, refetch } = useLoansInGoodStanding()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  if (loading) {
    return (
      <>
        <Header onBack={navigation.goBack} />
        <Skeleton />
      </>
    )
  }
  // That there is nothing has to be today's answer.
  if (hasError && loansInGoodStanding.length === 0) {
    return (
      <>
        <Header onBack={navigation.goBack} />
        <LoadFailed title={t('load-failed')} onRetry={refetch} />
      </>
    )
  }
  if (loansInGoodStanding.length === 0) return <Empty />
  return (
    <>
      <Header onBack={navigation.goBack} />
      <View style={styles.content}>
        <PageTitle>{t('title')}</PageTitle>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('description')}
        </Typography>
        <List loansInGoodStanding={loansInGoodStanding} />
      </View>
    </>
  )
}

export function List({ loansInGoodStanding }: { loansInGoodStanding: LoanInGoodStanding[] }) {
  const styles = useStyles()
  return (
    <ToastProvider>
      <ScrollView
        style={styles.scroller}
        contentContainerStyle={[styles.list, styles.scrolled]}
        showsVerticalScrollIndicator={false}
      >
        {loansInGoodStanding.map((loan) => (
          <ItemList key={loan.loanId} {...loan} />
        ))}
      </ScrollView>
    </ToastProvider>
  )
}

export function Empty() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'good-standing-certificates.empty' })
  return (
    <Message icon="description" color="primary" title={t('title')} description={t('description')}>
      <BackButton>{t('cta')}</BackButton>
    </Message>
  )
}

const places = [1, 2, 3]

export function Skeleton() {
  const styles = useStyles()
  return (
    <View aria-busy style={[styles.content, styles.list]}>
      {places.map((place) => (
        <View key={place} style={styles.card}>
          <Place colorScheme="neutral_strong" style={styles.bar} />
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { flex: 1, gap: theme.Spacing8, padding: theme.Spacing16 },
  list: { gap: theme.Spacing12, paddingVertical: theme.Spacing16 },
  // As wide as the page, so that it doesn't cut the cards' shadows.
  scroller: { marginHorizontal: -theme.Spacing16 },
  scrolled: { paddingHorizontal: theme.Spacing16 },
  card: {
    padding: theme.Spacing20,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  bar: { height: theme.Size64 },
}))
