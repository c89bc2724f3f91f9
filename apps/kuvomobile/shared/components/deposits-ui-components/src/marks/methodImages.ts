/** For a bank without a logo. */
export const BankIconImage: number = require('../assets/bank-icon.png')

/** Its name keeps the place of the official mark: put that into the same file. */
export const BreBMiniLogoImage: number = require('../assets/bre-b.png')
