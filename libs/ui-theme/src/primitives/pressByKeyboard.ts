/** Only a browser needs help to reach a pressable text with the keyboard. */
export const pressByKeyboard = {}
