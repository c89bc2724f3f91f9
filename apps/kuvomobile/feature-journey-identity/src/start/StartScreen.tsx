import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { LightTheme } from '@kuvo/ui-components-mobile'
import { KuvoThemeProvider } from '@kuvo/ui-theme'
import { ScreenContextProvider } from './ScreenContext'
import { StartContent } from './StartContent'

export function StartScreen() {
  useHideSplashScreen()
  return (
    <ScreenContextProvider>
      <KuvoThemeProvider theme={LightTheme}>
        <StartContent />
      </KuvoThemeProvider>
    </ScreenContextProvider>
  )
}
