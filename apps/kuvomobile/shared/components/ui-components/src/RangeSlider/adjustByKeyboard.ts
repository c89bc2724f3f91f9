/** Screen readers adjust the slider by their own actions; only a browser has arrow keys. */
export const adjustByKeyboard = (_adjust: (steps: 1 | -1) => void) => ({})
