/** For a bank without a logo. */
export const BankIconImage: number = require('../assets/bank-icon.png')

/** Their names keep the place of the official marks: put those into the same files. */
export const BreBMiniLogoImage: number = require('../assets/bre-b.png')
export const PSEMiniLogoImage: number = require('../assets/pse-mini-logo.png')
