import { useWelcomePasswordInputContext, WelcomePasswordInputContextProvider } from './WelcomePasswordInputContext'
import { WelcomePasswordInputDefault } from './WelcomePasswordInputDefault'
import { WelcomePasswordInputRevamp } from './WelcomePasswordInputRevamp'

/** Where somebody whom this phone knows comes in again. */
export const WelcomePasswordInput = () => (
  <WelcomePasswordInputContextProvider>
    <Content />
  </WelcomePasswordInputContextProvider>
)

function Content() {
  const { isLoginCarouselRevampEnabled } = useWelcomePasswordInputContext()
  return isLoginCarouselRevampEnabled ? <WelcomePasswordInputRevamp /> : <WelcomePasswordInputDefault />
}
