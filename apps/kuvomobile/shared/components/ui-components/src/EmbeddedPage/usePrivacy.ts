/** What keeps a private page to itself, once `isReady`. An iPhone gives it a store of its own. */
export const usePrivacy = (_uri: string, isPrivate = false) => ({
  isReady: true,
  settings: { incognito: isPrivate },
})
