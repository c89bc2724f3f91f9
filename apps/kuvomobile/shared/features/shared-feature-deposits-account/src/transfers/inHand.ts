/** The keys of transfers whose screens are open: these tell their person themselves. */
export const inHand = new Set<string>()

/** The keys of transfers that go out just now, perhaps for the second time: before that has ended, nobody can tell how. */
export const goingOut = new Set<string>()
