import { Avatar, type AvatarColor } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { createContext, type ReactElement, use } from 'react'
import { View } from 'react-native'

/** Whether what comes first stands on the horizon of a result. */
export const OnHorizon = createContext(false)

interface StatusAvatarProps {
  icon?: ReactElement
  color: AvatarColor
}

/** How money fared, at a glance. */
export function StatusAvatar(props: StatusAvatarProps) {
  const styles = useStyles()
  return (
    <View style={[styles.place, use(OnHorizon) && styles.ring]}>
      <Avatar.Icon size="md" {...props} />
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius } }) => ({
  place: { alignSelf: 'flex-start' },
  ring: { margin: -4, padding: 4, borderRadius: borderRadius.full, backgroundColor: surface.canvas },
}))
