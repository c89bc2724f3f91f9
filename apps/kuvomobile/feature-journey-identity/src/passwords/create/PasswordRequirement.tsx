import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface PasswordRequirementProps {
  isValid: boolean
  text: string
}

export function PasswordRequirement({ isValid, text }: PasswordRequirementProps) {
  const color = isValid ? 'success' : 'neutral'
  return (
    <View accessible role="checkbox" aria-checked={isValid} aria-disabled aria-label={text} style={useStyles().row}>
      <Icon
        name={isValid ? IconName.CheckCircleFilled : IconName.Success}
        size={16}
        color={color}
        intensity={isValid ? 'default' : 'weak'}
      />
      <Text.Body color={color} intensity={isValid ? '700' : 'weak'}>
        {text}
      </Text.Body>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
