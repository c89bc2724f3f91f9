export const AppSources = { MOBILE_APP: 'MOBILE_APP' } as const
