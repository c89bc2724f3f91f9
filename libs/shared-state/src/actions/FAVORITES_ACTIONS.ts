export const FAVORITES_ACTIONS = {
  showFavoritesHint: (shownFavoritesHints: boolean) => ({
    type: 'favorites/showFavoritesHint',
    payload: { shownFavoritesHints },
  }),
}
