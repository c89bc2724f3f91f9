/*
 * Draws the shared frame of a form stage: heading and fields in a scrolling body, message and
 * submit button in a footer outside the scroll. The caller owns both the form and the mutation;
 * only the mutation's state comes in, and a press goes back out through onSubmit.
 */
import { OriginationContext } from '@kuvo/feature-module-originations'
import { FormScroll } from '@kuvo/ui-components'
import { Form } from '@kuvo/ui-components-mobile'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { type ReactNode, use } from 'react'
import { useTranslation } from 'react-i18next'
import { isTurnedDown } from '../data/adapters'
import { Header } from './Header'
import { Heading } from './Heading'
import { ScreenLayout } from './ScreenLayout'

interface FormStageProps {
  title: string
  description?: string
  children: ReactNode
  /** The stage's mutation. */
  sending: { isPending: boolean; isSuccess: boolean; error: unknown }
  /** What to do when the server finds wrong what was sent. */
  turnedDown: string
  submitLabel?: string
  onSubmit: () => void
  handleGoBack?: () => void
  testID?: string
}

/** A stage that asks for something. What was typed stays until the server leads on. */
export function FormStage({
  title,
  description,
  children,
  sending,
  turnedDown,
  submitLabel,
  onSubmit,
  handleGoBack,
  testID,
}: FormStageProps) {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'form' })
  const { handleExit, isPollingActive } = use(OriginationContext)
  // The button keeps loading from the send through the polling, so a send that has succeeded while
  // polling still runs doesn't yet bring up a message.
  const isWaiting = sending.isPending || isPollingActive
  // An error comes first: a turned-down one gets the stage's own text, any other the general one.
  // Success with the stage still on screen and no polling gives the 'again' text; before anything
  // is sent this is false and no message shows.
  const problem = sending.error
    ? isTurnedDown(sending.error)
      ? turnedDown
      : t('failed')
    : sending.isSuccess && t('again')
  return (
    <ScreenLayout
      testID={testID}
      isVerticalAlign={false}
      header={<Header handleExit={handleExit} handleGoBack={handleGoBack} />}
      footer={
        <>
          <Form.FormMessage>{!isWaiting && problem}</Form.FormMessage>
          <Button.Primary isFullWidth isLoading={isWaiting} onPress={onSubmit}>
            {submitLabel ?? t('continue')}
          </Button.Primary>
        </>
      }
    >
      <FormScroll style={useStyles().body}>
        <Heading title={title} description={description} />
        {children}
      </FormScroll>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { gap: theme.Spacing32, paddingTop: theme.Spacing16, paddingBottom: theme.Spacing32 },
}))
