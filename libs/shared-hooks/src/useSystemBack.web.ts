/** A browser has no such button. */
export const useSystemBack = (_goBack: () => boolean) => {}
