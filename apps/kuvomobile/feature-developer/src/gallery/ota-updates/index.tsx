import { OtaLoadingScreen, OtaUpdateBanner } from '@kuvo/feature-ota-updates'
import { View } from 'react-native'
import { Section } from '../Section'

const nothing = () => {}

export default function OtaUpdatesPage() {
  return (
    <View style={{ padding: 24, gap: 24 }}>
      <Section title="Lista para reiniciar">
        <View style={{ height: 180 }}>
          <OtaUpdateBanner state="ready" onRestart={nothing} onDismiss={nothing} />
        </View>
      </Section>
      <Section title="Descargando">
        <View style={{ height: 100 }}>
          <OtaUpdateBanner state="downloading" onRestart={nothing} onDismiss={nothing} />
        </View>
      </Section>
      <Section title="Actualización que espera">
        <View style={{ height: 480 }}>
          <OtaLoadingScreen />
        </View>
      </Section>
    </View>
  )
}
