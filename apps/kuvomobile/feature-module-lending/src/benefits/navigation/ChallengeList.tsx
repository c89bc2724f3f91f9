/*
 * Puts the challenges and then the redeemed items in one scrolling list of buttons, below an entry
 * for `zelvo` when there is one. A single hook supplies the items, the shared statistics and the
 * loading flags, and the benefits are refreshed whenever the screen gains focus. A row passes its
 * challenge and the statistics on as route parameters, so that the details page receives them with
 * the press.
 */
import { EmptyState, Loader, LoadFailed, NavButton, Page } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import type { MappedChallenge } from '../aggregation/items'
import { useBenefitsV2 } from '../aggregation/useBenefitsV2'
import type { BenefitStatistics } from '../data/documents'
import { useHeadline } from '../details/useHeadline'

/** A client's challenges, each leading to its page. */
export function ChallengeList() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.list' })
  return (
    <Page title={t('title')}>
      <Challenges />
    </Page>
  )
}

function Challenges() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.list' })
  const { challenges, redeemedItems, zelvo, statistics, isLoading, hasFailed, retry, refreshBenefits } = useBenefitsV2()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // An effect event calls the latest `refreshBenefits` without being a dependency of the effect,
  // so the listener isn't removed and added again after each render.
  const refresh = useEffectEvent(() => void refreshBenefits())
  // What `addListener` returns becomes the cleanup of the effect.
  useEffect(() => navigation.addListener('focus', () => refresh()), [navigation])

  const items = [...challenges, ...redeemedItems]
  // Loading and failure matter only while there is nothing to show: with two challenges listed, a
  // failed refresh leaves both in place.
  if (items.length === 0 && !zelvo) {
    if (isLoading) return <Loader />
    if (hasFailed) return <LoadFailed onRetry={retry} />
    return <EmptyState title={t('empty.title')} description={t('empty.description')} />
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {zelvo && (
        <NavButton
          title={t('zelvo')}
          icon="shooting-star"
          onPress={() => navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_ZELVO_DETAILS, { zelvo })}
        />
      )}
      {items.map((challenge) => (
        <Row key={challenge.id} challenge={challenge} statistics={statistics} />
      ))}
    </ScrollView>
  )
}

function Row({ challenge, statistics }: { challenge: MappedChallenge; statistics?: BenefitStatistics }) {
  const { title } = useHeadline(challenge)
  const navigation = useKuvoNavigation()
  const open = () =>
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_DETAILS, {
      challenge,
      type: challenge.type,
      statistics,
    })
  return <NavButton title={title} icon="trophy" onPress={open} />
}

const useStyles = makeStyles((theme) => ({ list: { gap: theme.Spacing12, padding: theme.Spacing24 } }))
