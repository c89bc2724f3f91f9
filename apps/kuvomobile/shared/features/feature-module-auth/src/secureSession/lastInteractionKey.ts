export const LAST_INTERACTION_KEY = 'lastInteractionAt'
