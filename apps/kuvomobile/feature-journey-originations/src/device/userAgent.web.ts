export const { userAgent } = navigator
