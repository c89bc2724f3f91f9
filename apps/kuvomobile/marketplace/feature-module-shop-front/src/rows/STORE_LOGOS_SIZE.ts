/** The width of a store's logo in pixels, by the size of the phone. */
export const STORE_LOGOS_SIZE = { SMALL: 160, MEDIUM: 250, LARGE: 400 } as const
