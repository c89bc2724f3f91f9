export const isIos = true
export const isAndroid = false
