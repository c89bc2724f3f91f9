// How steps hand over to other screens. The journey that is open fills these; there is one at a time.
export const startIdvRef = { current: (_applicationId: string, _processId: string) => {} }
export const stopPollingRef = { current: () => {} }
export const navigateToPseRef = { current: (_paymentUrl: string, _checkoutId: string) => {} }
export const startPhoneValidationRef = { current: () => {} }
