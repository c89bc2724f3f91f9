export type Properties = Record<string, unknown>

/** An event and, for the compiler alone, the properties it takes. */
export type PlanEvent<EventProperties> = { properties?: EventProperties }

/** `event<{ screenName: string }>()`; without a type the event takes any properties, or none. */
export const event = <EventProperties = Partial<Properties>>(): PlanEvent<EventProperties> => nothing

const nothing = {}
