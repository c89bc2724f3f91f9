/** The clock when the script began. */
export const scriptStart = performance.now()
