/** Browsers do it by themselves. */
export const useFieldInSight = () => ({ scrollView: {}, content: {} })
