const pesos = new Intl.NumberFormat('es-CO', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
  useGrouping: 'always',
})

/** 1250000.5 → default "$ 1.250.000", full "$ 1.250.000,50", integer "1.250.000", decimals "50" (empty for a whole amount). */
export function money(raw: number) {
  const [integer = '0', cents = ''] = pesos.format(Math.abs(raw)).split(',')
  const decimals = cents === '00' ? '' : cents
  const whole = `${raw < 0 ? '-' : ''}$ ${integer}`
  return {
    currency: 'COP',
    raw,
    formatted: { default: whole, full: decimals ? `${whole},${decimals}` : whole, integer, decimals },
  }
}
