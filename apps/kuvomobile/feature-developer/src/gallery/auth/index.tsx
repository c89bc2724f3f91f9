import { AuthModuleComponents, BiometricAuthProvider, LastLogin, LastLoginBanner } from '@kuvo/feature-module-auth'
import { palette } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Section } from '../Section'

const { BiometricsActivationBanner, Header } = AuthModuleComponents

export default function AuthPage() {
  return (
    <View style={{ padding: 24, gap: 24 }}>
      <Section title="Ofrecer la huella">
        <BiometricAuthProvider>
          <BiometricsActivationBanner />
        </BiometricAuthProvider>
      </Section>
      <Section title="Último ingreso">
        <View style={{ height: 140, borderRadius: 24, backgroundColor: palette.brand[700] }}>
          <LastLogin />
        </View>
      </Section>
      <Section title="Aviso del último ingreso (4 segundos)">
        <View style={{ height: 180 }}>
          <LastLoginBanner />
        </View>
      </Section>
      <Section title="Barra del registro">
        <Header />
      </Section>
    </View>
  )
}
