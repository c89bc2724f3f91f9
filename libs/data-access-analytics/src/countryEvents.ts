/** Names that the attribution service knows, by country. */
export const coEvents = { APPLICATION_STARTED: 'application_started' } as const
export const brEvents = {} as const
