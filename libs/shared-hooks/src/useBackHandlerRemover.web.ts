/** A browser has neither a back button for the app nor a swipe back. */
export function useBackHandlerRemover(_handler?: () => boolean) {}
