/*
 * Lays out the pieces of a transfer's last step: a summary to check, buttons to swipe and a bank
 * to choose. The active swipe buttons and the pressable bank row feed one counter, whose total is
 * printed among the buttons, so a working gesture can be seen at once. The bank fields hang on one
 * form and keep their choices there, apart from the counter.
 */
import {
  AnimatedButtonDescription,
  BankSelect,
  ConfirmationItem,
  ConfirmationList,
  SwipeButton,
} from '@kuvo/deposits-ui-components'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { Installation } from '@kuvo/util-environment'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { Section } from '../Section'

/**
 * Has to stand above the bank list, which calls it while the module loads. 'bicycle' becomes the
 * sandbox address followed by /pictures/product/bicycle.svg.
 */
const logo = (name: string) => `${Installation.SANDBOX_URL}/pictures/product/${name}.svg`

const banks = [
  { label: 'Banco de la Sabana', value: 7, logoUrl: logo('armchair') },
  { label: 'Caja del Eje', value: 12, logoUrl: logo('bicycle') },
  { label: 'Cooperativa El Trapiche', value: 23, logoUrl: null },
]

const summary = [
  {
    title: 'A dónde llega',
    items: [
      { label: 'Llave', value: '@camitorres' },
      { label: 'Banco', value: 'Caja del Eje' },
    ],
  },
  {
    title: 'De dónde sale',
    items: [
      { label: 'Cuenta', value: 'terminada en 5307' },
      { label: 'Mensaje', value: 'Regalo de la abuela' },
    ],
  },
]

const arrow = <Icon name="chevron-right" color="contrast" />

export function Confirming() {
  // The form starts with strings while the bank list carries numbers: '12' has the digits of Caja
  // del Eje, and 'bank' starts with no choice.
  const { control } = useForm({ defaultValues: { bank: '', chosen: '12' } })
  const [swipes, setSwipes] = useState(0)
  // Counts from the previous state rather than from the rendered number, so two calls before a
  // render turn 0 into 2, not 1.
  const swipe = () => setSwipes((before) => before + 1)
  // Object.entries renders whatever SwipeButton exposes, so each of its members must be a
  // component that accepts these props; a new variant appears without an edit here. The first and
  // last BankSelect share the name 'bank', and so one form value, though the last has an empty
  // list and is loading.
  return (
    <>
      <Section title="Antes de enviar">
        <ConfirmationList
          scrollEnabled={false}
          summaryListItems={summary}
          translationConfig={{
            namespace: 'feature-module-cash-out',
            keyPrefix: 'cash-out.components.confirmation-list',
          }}
        />
        <ConfirmationItem title="Cuenta" description="Ahorros en Kuvo CF" value="Terminada en 5307" />
        <ConfirmationItem title="Banco" value="Caja del Eje" onPress={swipe} />
      </Section>
      <Section title="Deslizar para confirmar">
        <AnimatedButtonDescription description="Llega al instante y no tiene reversa">
          <SwipeButton.Primary isFullWidth thumbIcon={arrow} onSwipe={swipe}>
            Desliza y envía $ 250.000
          </SwipeButton.Primary>
        </AnimatedButtonDescription>
        <AnimatedButtonDescription variant="contrast" disabled description="Primero elige el banco">
          <Button.Primary isFullWidth disabled>
            Continuar
          </Button.Primary>
        </AnimatedButtonDescription>
        <Text.Body intensity="weak">{`Confirmaste ${swipes} veces`}</Text.Body>
        {Object.entries(SwipeButton).map(([name, Swipe]) => (
          <Swipe key={name} isFullWidth thumbIcon={arrow} onSwipe={swipe}>
            Desliza
          </Swipe>
        ))}
        <SwipeButton.Primary isFullWidth disabled thumbIcon={arrow}>
          Desliza y envía
        </SwipeButton.Primary>
        <SwipeButton.Primary isFullWidth isLoading />
        <SwipeButton.Secondary isFullWidth isLoading />
        <SwipeButton.Primary size="lg" thumbIcon={arrow} trackChildren="$ 20.000">
          Grande
        </SwipeButton.Primary>
        <SwipeButton.Primary size="sm" thumbIcon={arrow}>
          Pequeño
        </SwipeButton.Primary>
      </Section>
      <Section title="Bancos">
        <BankSelect control={control} name="bank" banks={banks} placeholder="Elige tu banco" testID="opens-banks" />
        <BankSelect control={control} name="chosen" banks={banks} placeholder="Elige tu banco" />
        <BankSelect control={control} name="bank" banks={[]} isLoading placeholder="Cargando bancos" />
      </Section>
    </>
  )
}
