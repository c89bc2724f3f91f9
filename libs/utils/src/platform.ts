export const isIos = false
export const isAndroid = false
