// A ".tsx" like its sibling for the web: the bundler looks for all platforms of one ending before the next.

/** On a phone the system itself puts covered screens to rest. */
export const coveredScreens = {}
