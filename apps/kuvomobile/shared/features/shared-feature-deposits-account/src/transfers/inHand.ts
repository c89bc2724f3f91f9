/** The keys of transfers whose screens are open: these tell their person themselves. */
export const inHand = new Set<string>()
