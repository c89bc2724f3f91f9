import type { AppVersion, NetworkStatus } from '../slices/main'

export const MAIN_ACTIONS = {
  tabBarVisibility: (tabBarVisibility: boolean) => ({ type: 'main/tabBarVisibility', payload: { tabBarVisibility } }),
  codepushProgress: (codepushProgress: number) => ({ type: 'main/codepushProgress', payload: { codepushProgress } }),
  setAppLoaded: () => ({ type: 'main/setAppLoaded' }),
  setNetworkStatus: (networkStatus: Partial<NetworkStatus>) => ({
    type: 'main/setNetworkStatus',
    payload: { networkStatus },
  }),
  setInitialLoadingStatus: (isInitialLoading: boolean) => ({
    type: 'main/setInitialLoadingStatus',
    payload: { isInitialLoading },
  }),
  setAppVersion: (appVersion: AppVersion) => ({ type: 'main/setAppVersion', payload: { appVersion } }),
}
