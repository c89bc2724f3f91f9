export interface NetworkStatus {
  isConnected: boolean
  shouldShowNetworkError: boolean
}

export interface AppVersion {
  isLoading: boolean
  appVersionUser: string
  lastStoreAppVersion: string
  buildVersion?: string
  updateUrl: string
  codePushVersion: string | null
  deviceModel: string
}

export interface MainState {
  tabBarVisibility: boolean
  screenName: string
  isAppLoaded: boolean
  codepushProgress: number
  networkStatus: NetworkStatus
  isInitialLoading: boolean
  appVersion: AppVersion
}

export const main: MainState = {
  tabBarVisibility: true,
  screenName: '',
  isAppLoaded: false,
  codepushProgress: 0,
  networkStatus: { isConnected: true, shouldShowNetworkError: false },
  isInitialLoading: true,
  appVersion: {
    isLoading: true,
    appVersionUser: '',
    lastStoreAppVersion: '',
    buildVersion: '',
    updateUrl: '',
    codePushVersion: null,
    deviceModel: '',
  },
}
