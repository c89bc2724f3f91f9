import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Circle, Defs, Pattern, Rect, Svg } from 'react-native-svg'

/** Where the paper was torn off: the ground shows through its lower edge. */
export function Scallops({ ground }: { ground: string }) {
  const id = useId()
  return (
    <Svg width="100%" height="6" style={styles.edge}>
      <Defs>
        <Pattern id={id} width="18" height="6" patternUnits="userSpaceOnUse">
          <Circle cx="9" cy="6" r="6" fill={ground} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="6" fill={`url(#${id})`} />
    </Svg>
  )
}

const styles = StyleSheet.create({ edge: { position: 'absolute', left: 0, right: 0, bottom: 0 } })
