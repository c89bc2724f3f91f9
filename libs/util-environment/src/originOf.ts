/** The origin of a setting that is a bare host: plain http is for the loopback address alone. */
export const originOf = (host: string) => `${/^127\.0\.0\.1(:\d+)?$/.test(host) ? 'http' : 'https'}://${host}`
