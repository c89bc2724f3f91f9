import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useTheme } from '@kuvo/ui-theme'
import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import { useSavingsAccount } from '../data/useSavingsAccount'
import { useGetYieldsDetails } from '../data/yields'
import { SESSION_MONITOR_MODULE_NAME, SessionMonitorEvent } from '../sessionMonitor'
import { getChartData, withLastYear } from './chart'

/** Until then a year alone has little to show, in January a single bar. */
const HALF_A_YEAR = 6

const tags = { module: SESSION_MONITOR_MODULE_NAME, action: SessionMonitorEvent.YIELDS_DETAILS_LOAD }

function useYieldsDetails() {
  const { accountId } = useDepositsAccount()
  const theme = useTheme()
  // The phone's own day decides for all of the chart.
  const [today] = useState(() => new Date())
  const year = today.getFullYear()
  const currentMonth = today.getMonth() + 1
  const { data, isPending, isLoadingError, error } = useGetYieldsDetails(
    { accountId, year },
    { enabled: Boolean(accountId) },
  )
  const isYoung = currentMonth <= HALF_A_YEAR
  const lastYear = useGetYieldsDetails({ accountId, year: year - 1 }, { enabled: Boolean(accountId) && isYoung })
  const barsData = withLastYear(
    lastYear.data?.getYieldsDetails.monthlyBars,
    lastYear.isLoading ? undefined : data?.getYieldsDetails.monthlyBars,
  )
  const currentMonthIndex = barsData?.findIndex((bar) => bar.year === year && bar.monthNumber === currentMonth) ?? -1
  const [chosenIndex, setFocusedIndex] = useState<number>()
  const focusedIndex = chosenIndex ?? Math.max(0, currentMonthIndex)

  useEffect(() => {
    if (isLoadingError) AppSessionMonitor.captureException(error, { tags })
  }, [isLoadingError, error])

  return {
    statuses: { isLoading: isPending || lastYear.isLoading, isError: isLoadingError },
    data: {
      bars: getChartData({ barsData, focusedIndex, currentMonthIndex, currentMonth, theme, setFocusedIndex }),
      focusedIndex,
      currentMonthIndex,
      interestRate: useSavingsAccount().data?.yieldsSummary?.interestRate,
    },
  }
}

const YieldsDetailsContext = createContext<ReturnType<typeof useYieldsDetails> | null>(null)

export const YieldsDetailsProvider = ({ children }: { children: ReactNode }) => (
  <YieldsDetailsContext value={useYieldsDetails()}>{children}</YieldsDetailsContext>
)

export function useYieldsDetailsContext() {
  const details = use(YieldsDetailsContext)
  if (!details) throw new Error('useYieldsDetailsContext must be used within a YieldsDetailsProvider')
  return details
}
