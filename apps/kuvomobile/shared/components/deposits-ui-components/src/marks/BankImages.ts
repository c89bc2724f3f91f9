/** Their words and a plain icon keep the place of the two authorities' official marks: put those into the same files. */
export const BankImages = {
  Superfinanciera: require('../assets/superfinanciera.png') as number,
  Fogafin: require('../assets/fogafin.png') as number,
}
