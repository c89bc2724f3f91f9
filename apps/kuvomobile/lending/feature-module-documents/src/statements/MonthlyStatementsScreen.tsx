import { WallPage } from '@kuvo/shared-feature-lending'
import { ChipFilters, ChipFilterVariant, Touchable } from '@kuvo/ui-components'
import { Button, Icon, Skeleton as Place, Typography } from '@kuvo/ui-components-mobile-legacy'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { DocumentsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useGeneratedStatements } from '../data/statements'
import { Header } from '../Header'
import { BackButton, Message, PageTitle } from '../parts'

/** The credit line's statements, a year at a time. */
export const MonthlyStatementsScreen = () => (
  <WallPage>
    <Statements />
  </WallPage>
)

type Years = NonNullable<ReturnType<typeof useGeneratedStatements>['statements']>

function Statements() {
  const { statements, isLoading, hasError, refetch } = useGeneratedStatements()
  const navigation = useKuvoNavigation()
  if (isLoading) {
    return (
      <>
        <Header onBack={navigation.goBack} />
        <Skeleton />
      </>
    )
  }
  const years = (statements ?? []).filter(({ statements }) => statements.length > 0)
  if (years.length > 0) return <ByYear years={years} />
  // That there is nothing has to be today's answer.
  return hasError ? <Error tryAgainHandler={refetch} /> : <Empty />
}

function ByYear({ years }: { years: Years }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'statements' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const latestFirst = [...years].sort((a, b) => b.year - a.year)
  const [chosen, setChosen] = useState<number>()
  const shown = latestFirst.find(({ year }) => year === chosen) ?? latestFirst[0]

  const open = (cutOffDate: string) =>
    navigation.navigate(DocumentsRoutesNavigator.FEATURE_MODULE_DOCUMENTS_DOCUMENT_VIEWER, { cutOffDate })

  return (
    <>
      <Header onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <PageTitle>{t('title')}</PageTitle>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {t('description')}
        </Typography>
        <View style={styles.years}>
          {latestFirst.map(({ year }) => (
            <ChipFilters
              key={year}
              variant={ChipFilterVariant.TOGGLE}
              label={String(year)}
              isActive={year === shown?.year}
              onPress={() => setChosen(year)}
            />
          ))}
        </View>
        {[...(shown?.statements ?? [])]
          .sort((a, b) => b.cutOffDate.localeCompare(a.cutOffDate))
          .map(({ cutOffDate }) => (
            <Touchable key={cutOffDate} onPress={() => open(cutOffDate)} style={[styles.row, styles.raised]}>
              <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
                {getFormattedDate(cutOffDate, DateFormats.LARGE_DATE)}
              </Typography>
              <Icon name="right" size="sm" />
            </Touchable>
          ))}
      </ScrollView>
    </>
  )
}

export function Empty() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'statements.empty' })
  return (
    <Message icon="description" color="primary" title={t('title')} description={t('description')}>
      <BackButton>{t('cta')}</BackButton>
    </Message>
  )
}

// biome-ignore lint/suspicious/noShadowRestrictedNames: the page's states have plain names
export function Error({ tryAgainHandler }: { tryAgainHandler: () => unknown }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'statements.error' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <Message icon="warning" color="danger" title={t('title')} description={t('description')}>
      <Button variant="ghost" colorScheme="subtle" style={styles.wide} onPress={navigation.goBack}>
        {t('back-cta')}
      </Button>
      <Button style={styles.wide} onPress={() => void tryAgainHandler()}>
        {t('cta')}
      </Button>
    </Message>
  )
}

export function Skeleton() {
  const styles = useStyles()
  const Bar = ({ style }: { style: object }) => <Place colorScheme="neutral_strong" style={[styles.bar, style]} />
  return (
    <View aria-busy style={styles.content}>
      <Bar style={styles.square} />
      <Bar style={styles.third} />
      <Bar style={styles.wide} />
      <Bar style={styles.wide} />
      <Bar style={styles.wide} />
      <View style={styles.years}>
        <Bar style={styles.third} />
        <Bar style={styles.third} />
      </View>
      {['first', 'second', 'third'].map((place) => (
        <View key={place} style={styles.row}>
          <Bar style={styles.third} />
          <Bar style={styles.square} />
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing12, padding: theme.Spacing16 },
  years: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.Spacing8, marginVertical: theme.Spacing8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: theme.Spacing20,
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  raised: { boxShadow: elevation.card },
  bar: { height: theme.Size24 },
  square: { width: theme.Size24 },
  third: { width: '30%' },
  wide: { width: '100%' },
}))
