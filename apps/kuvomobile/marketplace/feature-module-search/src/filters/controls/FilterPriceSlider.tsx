/*
 * Draws a price slider with the two chosen amounts written out below it as currency. The bounds
 * may come in undefined, and then nothing is drawn at all. The text below needs both ends as
 * numbers, while the slider itself is drawn without them.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { RangeSlider, RangeSliderLabel } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentProps } from 'react'

type Slider = ComponentProps<typeof RangeSlider.Root>

interface FilterPriceSliderProps extends Omit<Slider, 'min' | 'max' | 'renderLabel'> {
  min?: number
  max?: number
}

export function FilterPriceSlider({ min, max, low, high, ...rest }: FilterPriceSliderProps) {
  // Compared with undefined and not by truth, so a lower bound of 0 still gives a slider.
  if (min === undefined || max === undefined) return null
  return (
    <>
      <RangeSlider.Root {...rest} min={min} max={max} low={low} high={high} renderLabel={renderLabel} />
      {typeof low === 'number' && typeof high === 'number' && (
        <RangeSliderText>{`${formatCurrency(low)} - ${formatCurrency(high)}`}</RangeSliderText>
      )}
    </>
  )
}

/**
 * Stands outside the component, so the slider gets the same function at each render.
 */
const renderLabel = (value: number) => <PriceLabel text={value} />

const RangeSliderText = ({ children }: { children: string }) => (
  <Typography variant="CaptionSmDefault" color="ColorTextBaseDefault" style={{ textAlign: 'center', marginTop: 4 }}>
    {children}
  </Typography>
)

const PriceLabel = ({ text, ...rest }: Omit<ComponentProps<typeof RangeSliderLabel>, 'text'> & { text: number }) => (
  <RangeSliderLabel {...rest} text={formatCurrency(text)} />
)
