import { colors } from '@kuvo/ui-theme'

/** One movement: around `Base` by `Amp`, in percent of the drawing area. `Freq` is whole, so that it ends as it began. */
type Swing<Name extends string> = Record<`${Name}${'Base' | 'Amp' | 'Freq' | 'Off'}`, number> &
  Partial<Record<`${Name}Cos`, boolean>>

export interface Blob extends Swing<'cx'>, Swing<'cy'>, Swing<'r'> {
  id: string
  color: string
  alpha: number
}

const still = { cxFreq: 1, cyFreq: 1, rFreq: 1, cxOff: 0, cyOff: 0, rOff: 0 }

export const blobs: Blob[] = [
  {
    ...still,
    id: 'sky',
    color: colors.kuvo[700],
    alpha: 0.6,
    cxBase: 92,
    cxAmp: 10,
    cyBase: 14,
    cyAmp: 6,
    rBase: 48,
    rAmp: 4,
    cyCos: true,
  },
  {
    ...still,
    id: 'shade',
    color: colors.kuvo[700],
    alpha: 0.5,
    cxBase: 4,
    cxAmp: 8,
    cyBase: 62,
    cyAmp: 8,
    rBase: 42,
    rAmp: 4,
    cxCos: true,
  },
  {
    ...still,
    id: 'sun',
    color: '#FFA85A',
    alpha: 0.95,
    cxBase: 80,
    cxAmp: 5,
    cyBase: 25,
    cyAmp: 3,
    rBase: 17,
    rAmp: 1,
    cxOff: 1,
    cyOff: 2,
  },
]

type Area = Record<'width' | 'height' | 'diag', number>

/** Where a blob is, and how large, when the movement has come to `phase`. */
export function placeOf(blob: Blob, phase: number, { width, height, diag }: Area) {
  const swing = (name: 'cx' | 'cy' | 'r') => {
    const angle = phase * blob[`${name}Freq`] + blob[`${name}Off`]
    return (blob[`${name}Base`] + blob[`${name}Amp`] * (blob[`${name}Cos`] ? Math.cos(angle) : Math.sin(angle))) / 100
  }
  return { cx: swing('cx') * width, cy: swing('cy') * height, r: swing('r') * diag }
}
