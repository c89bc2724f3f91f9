/** Whether a step belongs to a cash advance alone. A process that begins with one lends money, and buys nothing. */
export const isOfAdvance = (stepName?: string | null) => stepName?.startsWith('CASH_ADVANCE') ?? false
