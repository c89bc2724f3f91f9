import { Logo } from '@kuvo/ui-components-mobile'
import { SavingsSplash, SavingsSplashHouse, SavingsSplashLight, SavingsSplashPalms } from '@kuvo/ui-icons'

export const OnboardingImages = {
  SplashBackground: SavingsSplash,
  SplashLogo: Logo.CF,
  SplashDeco1: SavingsSplashHouse,
  SplashDeco2: SavingsSplashPalms,
  SplashDeco3: SavingsSplashLight,
}
