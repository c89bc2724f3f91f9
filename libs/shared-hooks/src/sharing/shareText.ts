/** Browsers without a share sheet copy the text, ready to be pasted. */
export const shareText = (message: string) =>
  navigator.share ? navigator.share({ text: message }) : navigator.clipboard.writeText(message)
