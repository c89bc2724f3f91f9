import { VersionNotice } from '@kuvo/feature-module-profile'
import { initialStates, mockStore } from '@kuvo/shared-state'
import { View } from 'react-native'
import { Provider } from 'react-redux'
import { Section } from '../Section'

/** A browser has no version, so the notices show only here. */
const behind = (lastStoreAppVersion: string) => {
  const appVersion = { ...initialStates.main.appVersion, appVersionUser: '1.9.0', lastStoreAppVersion }
  return mockStore({ main: { ...initialStates.main, appVersion } })
}
const notices = { 'Una versión atrás': behind('1.10.0'), 'Dos o más versiones atrás': behind('2.0.0') }

export default function ProfilePage() {
  return (
    <View style={{ padding: 24, gap: 24 }}>
      {Object.entries(notices).map(([title, store]) => (
        <Section key={title} title={title}>
          <Provider store={store}>
            <VersionNotice />
          </Provider>
        </Section>
      ))}
    </View>
  )
}
