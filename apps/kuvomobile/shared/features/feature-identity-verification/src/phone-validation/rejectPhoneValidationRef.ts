/** Whoever hosts a phone validation puts here what rejects it; anybody may call it. */
export const rejectPhoneValidationRef: { current: (reason?: unknown) => void } = { current: () => {} }
