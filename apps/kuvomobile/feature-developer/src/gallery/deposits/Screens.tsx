/*
 * Stacks whole-screen components on one page, each in a box of fixed height: loading, animated
 * steps, status, a sticky header and embedded web pages. Those that need hooks or state live in
 * small components of their own, so a scroll, a replayed animation or a web page event is handled
 * inside its box.
 */
import {
  IframeWebView,
  KeyboardStickyLayout,
  Loading,
  LoadingGradient,
  ScreenStatus,
  StickyHeaderWrapper,
  useAnimatedSteps,
  useStickyHeader,
} from '@kuvo/deposits-ui-components'
import { AnimatedText, useAnimatedTextRef } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { Envs } from '@kuvo/util-environment'
import { type ReactNode, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Section } from '../Section'

const nothing = () => {}

/**
 * The fixed height gives children with flex: 1 something to fill; within a scrolling page they
 * would otherwise have no bounded height to take.
 */
const Screen = ({ children }: { children: ReactNode }) => <View style={{ height: 360 }}>{children}</View>

export const Screens = () => (
  <Section title="Pantallas">
    <Screen>
      <Loading title="Estamos abriendo tu cuenta" description="Tarda unos segundos" />
    </Screen>
    <Screen>
      <Steps />
    </Screen>
    <Screen>
      <ScreenStatus
        icon="warning"
        title="No pudimos cargar tus datos"
        subtitle="Tu plata está segura. Intenta más tarde."
        closeButtonLabel="Volver"
        onClose={nothing}
      />
    </Screen>
    <Screen>
      <ScreenStatus icon="success" title="Congelaste tu tarjeta" subtitle="Nadie puede pagar con ella" />
    </Screen>
    <Screen>
      <Sticky />
    </Screen>
    <Screen>
      <CardPage />
    </Screen>
    <Screen>
      <IframeWebView source={{ uri: `${Envs.KUVO_DOMAIN}/no-carga` }} />
    </Screen>
  </Section>
)

function CardPage() {
  // One line of text holds the latest event: it starts as 'Cargando', and then the styles callback
  // and each navigation overwrite it in whatever order they arrive.
  const [news, setNews] = useState('Cargando')
  return (
    <>
      <IframeWebView
        source={{ uri: `${Envs.KUVO_DOMAIN}/enlaces` }}
        waitForStyles
        onStylesLoaded={() => setNews('Ya se ve')}
        onNavigationStateChange={({ url }) => setNews(`Está en ${url}`)}
        scrollEnabled={false}
      />
      <Text.Body>{news}</Text.Body>
    </>
  )
}

function Steps() {
  const ref = useAnimatedTextRef()
  // The ref ties this description to the AnimatedText below, so both must use the same one. The
  // button asks for the step by its name, 'again', which has to match the name given here.
  const { executeStep } = useAnimatedSteps({
    steps: [
      {
        name: 'again',
        elements: [
          {
            id: 'title',
            ref,
            animations: [
              { type: 'fadeOut', duration: 300 },
              { type: 'fadeIn', duration: 300 },
            ],
          },
        ],
      },
    ],
  })
  return (
    <LoadingGradient>
      <View style={{ flex: 1, justifyContent: 'center', gap: 16, padding: 24 }}>
        <AnimatedText ref={ref}>
          <Text.Display variant="large" intensity="strong">
            Creando tu bolsillo
          </Text.Display>
        </AnimatedText>
        <Button.Secondary onPress={() => executeStep('again')}>Otra vez</Button.Secondary>
      </View>
    </LoadingGradient>
  )
}

function Sticky() {
  // The hook works only when both results are connected: handleScroll reads the position from the
  // ScrollView, and stickyHeaderStyle carries the outcome to the header. The start value of -100
  // lies above the header's resting place, as negative Y points up.
  const { handleScroll, stickyHeaderStyle } = useStickyHeader({
    scrollThresholdPercentage: 0.4,
    initialTranslateY: -100,
  })
  // Twenty rows with 16 of padding above and below take at least 640, more than the 360 of the
  // box, so there is always something to scroll. Android needs nestedScrollEnabled for a list
  // inside another vertical scroller.
  return (
    <KeyboardStickyLayout>
      <StickyHeaderWrapper style={[{ padding: 16 }, stickyHeaderStyle]}>
        <Text.Title>Movimientos</Text.Title>
      </StickyHeaderWrapper>
      <ScrollView nestedScrollEnabled onScroll={handleScroll} scrollEventThrottle={16} testID="sticky-scroller">
        {Array.from({ length: 20 }, (_, index) => (
          <Text.Body key={index} style={{ padding: 16 }}>{`Movimiento ${index + 1}`}</Text.Body>
        ))}
      </ScrollView>
    </KeyboardStickyLayout>
  )
}
