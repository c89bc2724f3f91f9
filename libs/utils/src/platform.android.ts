export const isIos = false
export const isAndroid = true
