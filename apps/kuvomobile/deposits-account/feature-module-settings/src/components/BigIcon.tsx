import { Icon, type IconName } from '@kuvo/ui-kit'
import { useTheme } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface BigIconProps {
  name: IconName
  color: 'aqua' | 'green' | 'kuvo' | 'orange'
}

const SIDE = 104

/** The one thing that a page says, at a glance. */
export function BigIcon({ name, color }: BigIconProps) {
  const tint = useTheme().uiKit.colors[color]
  return (
    <View
      style={{
        width: SIDE,
        height: SIDE,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderRadius: SIDE / 2,
        borderColor: tint[200],
        backgroundColor: tint[100],
      }}
    >
      <Icon name={name} size={48} rawColor={tint[700]} />
    </View>
  )
}
