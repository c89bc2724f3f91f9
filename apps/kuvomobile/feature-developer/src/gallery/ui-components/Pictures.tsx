/*
 * Shows an image carousel, a plain carousel and an onboarding flow with pictures that the code
 * draws itself as SVG data URIs. The SVG text is percent-encoded because its colours and clip
 * reference contain "#", which would otherwise cut the URI short. One list of sun positions feeds
 * both the photos and the onboarding steps, and the callbacks write to local state that is printed
 * next to the components.
 */
import { CarouselItem, ImageCarousel, OnboardingLayout } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { Section } from '../Section'

/** A window in which the sun moves on, drawn without a server. */
const sunAt = (x: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 176" fill="none"><clipPath id="a"><path d="M40 152V96a80 80 0 0 1 160 0v56Z"/></clipPath><g clip-path="url(#a)"><path d="M40 16h160v136H40Z" fill="#E7F0FE"/><circle cx="${x}" cy="88" r="32" fill="#FFA85A"/><path d="M40 152v-24q40-40 88-8t72 0v32Z" fill="#54B97F"/></g><path d="M16 152H224" stroke="#141B30" stroke-width="4" stroke-linecap="round"/></svg>`,
  )}`
/**
 * Horizontal centres of the sun in a 240-wide drawing. With radius 32 the outer two span 48 to 112
 * and 128 to 192, inside the window that runs from 40 to 200.
 */
const hours = [80, 120, 160]

/**
 * The position doubles as the id, so the hours must stay distinct.
 */
const photos = hours.map((hour) => ({ id: String(hour), imageUrl: sunAt(hour) }))

/**
 * Steps carry text keys, not text: 'one' gives 'one.title', which `words` resolves. Names and
 * hours pair by index, so a fourth name without a fourth hour would get its sun at 0.
 */
const steps = ['one', 'two', 'three'].map((name, index) => ({
  title: `${name}.title`,
  description: `${name}.description`,
  image: { uri: sunAt(hours[index] ?? 0) },
}))

/**
 * The keys must match those built in `steps`; a key without an entry is shown as it is.
 */
const words: Record<string, string> = {
  'one.title': 'Compra hoy y paga a tu ritmo',
  'one.description': 'Elige en cuántas cuotas quieres pagar. Ves el valor total antes de aceptar.',
  'two.title': 'Tu cupo crece contigo',
  'two.description': 'Cada cuota que pagas a tiempo abre espacio para tu próxima compra.',
  'three.title': 'Todo en un solo lugar',
  'three.description': 'Tus compras, tus cuotas y tu plata, siempre a la mano.',
}

export function Pictures() {
  // Starts at 1 like `initialIndex`, so the printed page agrees with the carousel before the first
  // change.
  const [page, setPage] = useState(1)
  // Undefined until a photo is pressed. The text uses `??`, so a press on index 0 prints 0 and not
  // 'ninguna'.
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
