/*
 * Asks for the expedition date, with a picture as help. A valid submit writes the date into the
 * shared origination context and then sends it, while FormStage shows the outcome. The picture
 * keeps its own state, so its failing to load leaves the form untouched.
 */
import { valibotResolver } from '@hookform/resolvers/valibot'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { DateInput, FormField } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { use, useState } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FormStage } from '../layout/FormStage'
import { defaultValues, schema } from './expeditionDateSchema'
import { idCardExpeditionDateUrl } from './idCardExpeditionDateUrl'
import { useExpeditionDate } from './usePersonalStages'

export function IdExpeditionDate() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'id-expedition-date' })
  const { userInfo, setUserInfo } = use(OriginationContext)
  const form = useForm({ defaultValues, resolver: valibotResolver(schema(t)) })
  const sending = useExpeditionDate()
  // Runs only once the schema has accepted the date. The spread keeps what userInfo already holds;
  // without it the date would be all that is passed on.
  const submit = form.handleSubmit(({ expeditionDate }) => {
    setUserInfo({ ...userInfo, expeditionDate })
    sending.mutate(expeditionDate)
  })
  return (
    <FormStage
      title={t('title')}
      description={t('description')}
      sending={sending}
      turnedDown={t('turned-down')}
      onSubmit={submit}
    >
      <IdCardPicture />
      <FormField control={form.control} name="expeditionDate" label={t('date')} returnKeyType="done">
        {(field) => <DateInput {...field} />}
      </FormField>
    </FormStage>
  )
}

/** Shows where the date stands. Without it the words have to do. */
function IdCardPicture() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'id-expedition-date' })
  const [isMissing, setIsMissing] = useState(false)
  const styles = useStyles()
  // Stands after the hooks, since React needs the same hooks in the same order on each render. A
  // failed load removes the frame too, so no empty coloured box is left.
  if (isMissing) return null
  return (
    <View style={styles.frame}>
      <Image
        accessibilityLabel={t('picture')}
        source={idCardExpeditionDateUrl}
        contentFit="contain"
        onError={() => setIsMissing(true)}
        style={styles.picture}
      />
    </View>
  )
}

/**
 * The fixed height holds the picture's place while it loads, and overflow clips it to the rounded
 * corners.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  frame: {
    width: '100%',
    height: 180,
    overflow: 'hidden',
    borderRadius: borderRadius.xl,
    backgroundColor: colors.kuvo[100],
  },
  picture: { width: '100%', height: '100%' },
}))
