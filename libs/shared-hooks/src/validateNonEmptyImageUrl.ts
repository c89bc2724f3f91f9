/** Whether a picture can be loaded from an address; otherwise its place shows the fallback. */
export const validateNonEmptyImageUrl = (address?: string | null): address is string =>
  /^(?:https?:\/\/[^/\s]|data:image\/|file:\/\/)/i.test(address ?? '')
