import { useId } from 'react'
import { Defs, LinearGradient, Stop } from 'react-native-svg'

interface Shade {
  light: string
  dark: string
  /** From the lit right side to the left, or from the top right corner to the bottom left. */
  falls?: 'across' | 'down'
}

/** Gradients from a lit side to a shaded one: `const [body, door] = fills`. */
export function useShades<const T extends readonly Shade[]>(shades: T) {
  const id = useId()
  return {
    fills: shades.map((_, index) => `url(#${id}${index})`) as unknown as { [Key in keyof T]: string },
    defs: (
      <Defs>
        {shades.map(({ light, dark, falls = 'across' }, index) => (
          <LinearGradient
            key={light + dark}
            id={`${id}${index}`}
            x1="1"
            y1="0"
            x2="0"
            y2={falls === 'down' ? '1' : '0'}
          >
            <Stop offset="0" stopColor={light} />
            <Stop offset="1" stopColor={dark} />
          </LinearGradient>
        ))}
      </Defs>
    ),
  }
}
