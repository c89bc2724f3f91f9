import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import type { FieldValues } from 'react-hook-form'
import { View } from 'react-native'
import { Layout } from '../layout/Layout'
import { NameField, type NameFieldProps } from './NameField'

interface NameStepProps<Values extends FieldValues> extends NameFieldProps<Values> {
  title: string
  /** What to do next. */
  children: ReactNode
}

/** The name, the same for a new pocket and for one that changes. */
export function NameStep<Values extends FieldValues>({ title, children, ...field }: NameStepProps<Values>) {
  return (
    <Layout.Wrapper>
      <Layout.Content>
        <View style={useStyles().question}>
          <Text.Title variant="screen" role="heading">
            {title}
          </Text.Title>
          <NameField {...field} />
        </View>
      </Layout.Content>
      <Layout.Footer>{children}</Layout.Footer>
    </Layout.Wrapper>
  )
}

const useStyles = makeStyles((theme) => ({ question: { gap: theme.Spacing24, marginTop: theme.Spacing24 } }))
