import { initialStates } from '@kuvo/shared-state'
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const favorites = createSlice({
  name: 'favorites',
  initialState: initialStates.favorites,
  reducers: {
    showFavoritesHint(state, { payload }: PayloadAction<{ shownFavoritesHints: boolean }>) {
      state.shownFavoritesHints = payload.shownFavoritesHints
    },
  },
})

export const favoritesStore = favorites.reducer
