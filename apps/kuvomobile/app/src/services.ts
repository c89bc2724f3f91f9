import { RegisterScreenNameProps } from '@kuvo/data-access-analytics'
import { GqlClientProvider, initGqlClientAtFirstUse } from '@kuvo/data-access-graphql'
import { AppMessaging, AppMessagingProvider } from '@kuvo/data-access-messaging'
import { HttpClient } from '@kuvo/data-access-request-client'
import { AppSessionMonitor, AppSessionMonitorProvider } from '@kuvo/data-access-session-monitor'
import { AppStorage, AppStorageProvider } from '@kuvo/data-access-storage'
import { createAppStore, initI18n, prepareStart } from '@kuvo/feature-main'
import { AuthModuleUtils, configureAuth } from '@kuvo/feature-module-auth'
import { Envs } from '@kuvo/util-environment'
import { QueryClient } from '@tanstack/react-query'
import { nativeApplicationVersion } from 'expo-application'

// Built once per process, each after what it needs: the recorder before the store, the store before the clients.
AppStorage.setProvider(AppStorageProvider.ASYNC_STORAGE)
AppSessionMonitor.setProvider(AppSessionMonitorProvider.LOGROCKET)
AppMessaging.setProvider(AppMessagingProvider.FIREBASE)
AppSessionMonitor.initRecord(Envs.LOGROCKET_REVAMP_API_KEY)

export const store = createAppStore(AppSessionMonitor.reduxMiddleware())
RegisterScreenNameProps.setStore(store)

// A request that was started offline fails at once: sent later, money would leave at a moment nobody chose.
export const queryClient = new QueryClient({
  defaultOptions: { queries: { networkMode: 'always' }, mutations: { networkMode: 'always' } },
})

const { dispatch } = store
initGqlClientAtFirstUse(() => ({
  provider: GqlClientProvider.STANDARD,
  serverUri: Envs.BFF_GQL_URI,
  links: [AuthModuleUtils.TokenHeadersLinkMiddleware(dispatch), AuthModuleUtils.refreshGqlInstanceToken(dispatch)],
}))
HttpClient.equipWith(() => {
  void AuthModuleUtils.refreshHttpInstanceToken({
    dispatch,
    appVersionUser: nativeApplicationVersion ?? '',
    clientId: Envs.LOGIN_AUTH0_CLIENT_ID_CO,
  })
})
configureAuth({ queryClient })

initI18n()
void prepareStart()
