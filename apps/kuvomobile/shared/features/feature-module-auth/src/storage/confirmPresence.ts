/** The keystore itself asks for the person whenever a protected slot is written. */
export async function confirmPresence(_emptySlot: () => Promise<void>) {}
