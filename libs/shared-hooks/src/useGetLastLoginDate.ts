import { type LastLoginDateAdapter, LocalStorageLastLoginDateAdapter } from '@kuvo/data-access-storage'
import { sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'

/** When the user last logged in, as a text; empty when nobody has yet. */
export function useGetLastLoginDate({
  adapter = new LocalStorageLastLoginDateAdapter(),
}: {
  adapter?: LastLoginDateAdapter
} = {}) {
  return useQuery({
    queryKey: sharedCacheKeys.lastLoginDate.all(),
    queryFn: () => adapter.getLastLoginDate(),
    staleTime: timeToMilliseconds(5, TIME_UNIT.minute),
    retry: 1,
  })
}
