import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { useAuth } from '@kuvo/shared-state'
import { TagReplacer } from '@kuvo/ui-components'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { maskEmail } from '@kuvo/util-text-format'
import { View } from 'react-native'
import { BigIcon } from '../components/BigIcon'
import { SettingsLayout } from '../layout/SettingsLayout'
import { useWords } from '../useWords'

export function DocumentSent() {
  const styles = useStyles()
  const openSavings = useOpenSavings()
  const {
    title,
    description,
    'go-back-button': back,
  } = useWords('document-sent', { email: maskEmail(useAuth().email) })
  return (
    <SettingsLayout>
      <View style={styles.message}>
        <BigIcon name={IconName.Confetti} color="orange" />
        <View style={styles.words}>
          <Text.Display intensity="strong" role="heading">
            {title}
          </Text.Display>
          <Text.Body variant="large" intensity="weak">
            <TagReplacer
              text={description}
              tags={{ b: <Text.Body variant="large" intensity="strong" style={styles.email} /> }}
            />
          </Text.Body>
        </View>
      </View>
      <Button.Primary isFullWidth onPress={openSavings}>
        {back}
      </Button.Primary>
    </SettingsLayout>
  )
}

const useStyles = makeStyles(({ spacing, uiKit: { fontWeight } }) => ({
  message: { flexGrow: 1, gap: spacing[32], paddingTop: spacing[64] },
  words: { gap: spacing[12] },
  email: { fontWeight: fontWeight.semiBold },
}))
