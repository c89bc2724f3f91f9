import { CarouselItem, ImageCarousel, OnboardingLayout } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { Section } from '../Section'

// Pictures that need no server.
const picture = (sky: string, sun: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 260"><rect width="360" height="260" fill="${sky}"/><circle cx="${sun}" cy="120" r="60" fill="#FFA85A"/><path d="M0 200h360v60H0z" fill="#141B30"/></svg>`,
  )}`

const photos = [
  { id: '1', imageUrl: picture('#E7F0FE', 90) },
  { id: '2', imageUrl: picture('#FFECD7', 180) },
  { id: '3', imageUrl: picture('#DEF3E6', 270) },
]

const steps = ['one', 'two', 'three'].map((name, index) => ({
  title: `${name}.title`,
  description: `${name}.description`,
  image: { uri: picture('#1551B0', 90 * (index + 1)) },
}))

const words: Record<string, string> = {
  'one.title': 'Compra hoy y paga a tu ritmo',
  'one.description': 'Elige en cuántas cuotas quieres pagar. Ves el valor total antes de aceptar.',
  'two.title': 'Tu cupo crece contigo',
  'two.description': 'Cada cuota que pagas a tiempo abre espacio para tu próxima compra.',
  'three.title': 'Todo en un solo lugar',
  'three.description': 'Tus compras, tus cuotas y tu plata, siempre a la mano.',
}

export function Pictures() {
  const [page, setPage] = useState(1)
  const [pressed, setPressed] = useState<number>()
  const [finished, setFinished] = useState(0)
  return (
    <>
      <Section title="Fotos de un producto">
        <View style={{ marginHorizontal: -24 }}>
          <ImageCarousel imageList={photos} initialIndex={1} onIndexChange={setPage} onImagePress={setPressed} />
        </View>
        <Text.Body>{`Página ${page}, tocaste ${pressed ?? 'ninguna'}`}</Text.Body>
        <View style={{ marginHorizontal: -8 }}>
          <CarouselItem>
            {['Hogar sin intereses', 'Tu cupo puede crecer'].map((offer) => (
              <View key={offer} style={{ padding: 24 }}>
                <Text.Title>{offer}</Text.Title>
              </View>
            ))}
          </CarouselItem>
        </View>
      </Section>
      <Section title={`Bienvenida, terminada ${finished} veces`}>
        <View style={{ height: 720, marginHorizontal: -24 }}>
          <OnboardingLayout
            data={steps}
            translate={(key) => words[key] ?? key}
            action={() => setFinished(finished + 1)}
          />
        </View>
      </Section>
    </>
  )
}
