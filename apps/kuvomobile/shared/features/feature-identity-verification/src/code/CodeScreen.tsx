import { Layout } from '@kuvo/ui-components'
import { Button, CodeInput, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ResendCode } from './ResendCode'
import type { CodeResending } from './useCodeResending'

const CODE_LENGTH = 6

interface CodeScreenProps extends Omit<ComponentProps<typeof Layout>, 'title' | 'children' | 'footer'> {
  /** Where the code went. */
  description: ReactNode
  code: string
  setCode: (code: string) => void
  /** Called with the last digit, however it came: typed, pasted or suggested by the phone. */
  checkCode: (code: string) => void
  isChecking: boolean
  error?: string | null
  resending: CodeResending
  /** A button for a code that stayed in the field because nobody could check it. */
  submitLabel?: string
  /** More to know, under the field. */
  children?: ReactNode
}

/** Asks for a one-time code. */
export function CodeScreen({
  description,
  code,
  setCode,
  checkCode,
  isChecking,
  error,
  resending,
  submitLabel,
  children,
  ...header
}: CodeScreenProps) {
  const { t } = useTranslation('feature-identity-verification', { keyPrefix: 'code' })
  const styles = useStyles()
  return (
    <Layout
      {...header}
      title={t('title')}
      description={description}
      footer={
        <>
          {submitLabel && (
            <Button.Primary
              isFullWidth
              isLoading={isChecking}
              disabled={code.length < CODE_LENGTH}
              onPress={() => checkCode(code)}
            >
              {submitLabel}
            </Button.Primary>
          )}
          <ResendCode {...resending} isDisabled={isChecking} />
        </>
      }
    >
      <View style={styles.code}>
        <CodeInput
          label={t('label')}
          autoFocus
          length={CODE_LENGTH}
          value={code}
          // What is being checked stays as it is.
          onChange={(typed) => !isChecking && setCode(typed)}
          onComplete={(typed) => !isChecking && checkCode(typed)}
          error={error}
        />
        {isChecking && !submitLabel ? (
          <View aria-live="polite" style={styles.checking}>
            <Loader size="sm" />
            <Text.Body intensity="weak">{t('checking')}</Text.Body>
          </View>
        ) : (
          children
        )}
      </View>
    </Layout>
  )
}

const useStyles = makeStyles((theme) => ({
  code: { gap: theme.Spacing16 },
  checking: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
