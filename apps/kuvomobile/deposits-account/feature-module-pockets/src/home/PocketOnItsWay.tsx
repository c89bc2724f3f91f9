import { currentTime, useOpenIntentions } from '@kuvo/data-access-graphql'
import { Banner } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { POCKET_CREATION } from '../data/openPockets'
import { usePocketsHomeContext } from './PocketsHomeContext'

/** One that hasn't come by then was deleted on another phone, or never will. */
const LONGEST_MS = timeToMilliseconds(1, TIME_UNIT.hour)

/** The list doesn't have a pocket that is still being made: nobody should miss it and its money, or make it again. */
export function PocketOnItsWay() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.home' })
  const { pockets } = usePocketsHomeContext()
  const styles = useStyles()
  const isMissing = useOpenIntentions(POCKET_CREATION).some(
    ({ reference, lastTry }) =>
      reference && currentTime() - lastTry < LONGEST_MS && pockets.every(({ accountId }) => accountId !== reference),
  )
  return isMissing && <Banner role="status" type="info" description={t('coming')} style={styles.notice} />
}

const useStyles = makeStyles((theme) => ({ notice: { marginBottom: theme.Spacing24 } }))
