import { initialStates } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type MainState = typeof initialStates.main

const main = createSlice({
  name: 'main',
  initialState: initialStates.main,
  reducers: {
    tabBarVisibility(state, { payload }: PayloadAction<{ tabBarVisibility: boolean }>) {
      state.tabBarVisibility = payload.tabBarVisibility
    },
    setScreenName(state, { payload }: PayloadAction<{ screenName: string }>) {
      state.screenName = payload.screenName
    },
    setAppLoaded(state) {
      state.isAppLoaded = true
    },
    codepushProgress(state, { payload }: PayloadAction<{ codepushProgress: number }>) {
      state.codepushProgress = payload.codepushProgress
    },
    setNetworkStatus(state, { payload }: PayloadAction<{ networkStatus: Partial<MainState['networkStatus']> }>) {
      state.networkStatus = { ...state.networkStatus, ...payload.networkStatus }
    },
    setInitialLoadingStatus(state, { payload }: PayloadAction<{ isInitialLoading: boolean }>) {
      state.isInitialLoading = payload.isInitialLoading
    },
    setAppVersion(state, { payload }: PayloadAction<{ appVersion: MainState['appVersion'] }>) {
      state.appVersion = payload.appVersion
    },
  },
})

export const mainStore = main.reducer
export const mainActions = main.actions
