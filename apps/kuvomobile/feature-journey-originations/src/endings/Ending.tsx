import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { KuvomobileFeatureJourneyOriginationsJourneyComponents } from '../layout/KuvomobileFeatureJourneyOriginationsJourneyComponents'

const { ScreenLayout } = KuvomobileFeatureJourneyOriginationsJourneyComponents

interface EndingProps {
  title: string
  description: string
  action: string
  onLeave: () => void
  isCentred?: boolean
  testID: string
}

/** The application doesn't go on here: why, and the one way out. */
export function Ending({ title, description, action, onLeave, isCentred = false, testID }: EndingProps) {
  const styles = useStyles()
  const align = isCentred ? 'center' : 'left'
  return (
    <ScreenLayout
      testID={testID}
      footer={
        <Button.Primary isFullWidth onPress={onLeave}>
          {action}
        </Button.Primary>
      }
    >
      <View style={[styles.body, isCentred && styles.centred]}>
        <Text.Display variant={isCentred ? undefined : 'large'} intensity="strong" align={align} role="heading">
          {title}
        </Text.Display>
        <Text.Body align={align}>{description}</Text.Body>
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { alignItems: 'flex-start', gap: theme.Spacing8 },
  centred: { alignItems: 'center' },
}))
