import { AppStorage } from '@kuvo/data-access-storage'
import { authStore, BiometricAuthProvider } from '@kuvo/feature-module-auth'
import { renderScreen } from '@kuvo/render-screen'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { AppEncryption } from '@kuvo/util-encryption'
import { Envs } from '@kuvo/util-environment'
import { fireEvent, screen } from '@testing-library/react-native'
import { type ComponentType, Fragment, type ReactNode } from 'react'
import { FeatureModuleAuthStackNavigator } from '../navigation/FeatureModuleAuthStackNavigator'

AppStorage.setProvider('ASYNC_STORAGE')

interface Options {
  /** One screen in the journey’s place. */
  component?: ComponentType
  Wrapper?: ComponentType<{ children: ReactNode }>
}

/** The whole journey in front of a fake server. */
export const renderJourney = ({ component = FeatureModuleAuthStackNavigator, Wrapper = Fragment }: Options = {}) =>
  renderScreen(component, {
    route: 'FEATURE_JOURNEY_IDENTITY',
    others: {},
    reducers: { auth: authStore },
    Wrapper: ({ children }) => (
      <Wrapper>
        <ModalProvider>
          <BiometricAuthProvider>{children}</BiometricAuthProvider>
        </ModalProvider>
      </Wrapper>
    ),
  })

/** As the server sends what is private. */
export const encrypted = (text: string) => AppEncryption.encryptAes(Envs.USER_INFORMATION_ENCRYPTION_KEY, text)

/** Buttons keep their words together with blanks that don’t break. */
export const pressButton = async (label: string) => fireEvent.press(await screen.findByRole('button', { name: label }))
