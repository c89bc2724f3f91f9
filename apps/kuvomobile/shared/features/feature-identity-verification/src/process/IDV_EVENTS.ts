export const IDV_EVENTS = { IDV_STARTED: 'IDENTITY.IDV_STARTED' } as const
