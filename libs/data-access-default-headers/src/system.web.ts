// Which browser it is tells the backend nothing, and finding out costs a tenth of the app's start.
export const osName = 'Web'
export const osVersion = undefined
/** A browser always runs what the server has. */
export const updateId = undefined
