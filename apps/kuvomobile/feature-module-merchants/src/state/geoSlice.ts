import { initialStates } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export const initialGeolocationState = initialStates.geolocation

export interface Position {
  latitude: number
  longitude: number
}

/** Where the phone is. It lives as long as the app and is never written down. */
export const geoSlice = createSlice({
  name: 'geo',
  initialState: initialGeolocationState,
  reducers: {
    addGeolocation(state, { payload: { latitude, longitude } }: PayloadAction<Position>) {
      state.latitude = latitude
      state.longitude = longitude
      state.isGeoLoading = false
    },
    setIsGeoLoading(state, { payload }: PayloadAction<boolean>) {
      state.isGeoLoading = payload
    },
    setGeoPermissionsDenied(state, { payload }: PayloadAction<boolean>) {
      state.geoPermissionsDenied = payload
    },
  },
})

export const geolocationStore = geoSlice.reducer
export const { addGeolocation, setIsGeoLoading, setGeoPermissionsDenied } = geoSlice.actions
