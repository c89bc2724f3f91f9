/*
 * Draws a bar chart of ten months in which pressing a bar selects it, while one bar keeps a
 * striped fill of its own.
 */
import { BarChart } from '@kuvo/deposits-ui-components'
import { surface, useTheme, withAlpha } from '@kuvo/ui-theme'
import { useState } from 'react'
import { Line, Pattern } from 'react-native-svg'
import { Section } from '../Section'

const months = ['Jun', 'Jul', 'Ago', 'Sep', 'Oct', 'Nov', 'Dic', 'Ene', 'Feb', 'Mar']
const values = [0.2, 0.4, 0.55, 0.6, 0.65, 0.8, 1, 0.15, 0, 0]

/**
 * The id has to equal the patternId given with the bar, since an SVG fill finds its pattern by id.
 */
const stripes = () => (
  <Pattern id="gallery-stripes" width={10} height={10} patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
    <Line x1={2} y1={0} x2={2} y2={10} stroke="#FFA85A" strokeWidth={4} />
  </Pattern>
)

/**
 * Index 7, 'Ene', is tested before the selection, so it stays '#FFDAB2' even once pressed. With
 * the initial 6, 'Dic' gets the default colour and the rest the weak one.
 */
export function Charts() {
  const { success } = useTheme().color.background
  const [selected, setSelected] = useState(6)
  return (
    <Section title="Lo que ganaste">
      <BarChart
        data={months.map((label, index) => ({
          label,
          value: values[index] ?? 0,
          frontColor: index === 7 ? '#FFDAB2' : index === selected ? success.default : success.weak,
          onPress: () => setSelected(index),
          ...(index === 7 && { barBackgroundPattern: stripes, patternId: 'gallery-stripes' }),
        }))}
        selectedIndex={selected}
        centerBarIndex={5}
        showEdgeIndicators
        edgeIndicatorStartColor={surface.canvas}
        edgeIndicatorEndColor={withAlpha(surface.canvas, 0)}
      />
    </Section>
  )
}
