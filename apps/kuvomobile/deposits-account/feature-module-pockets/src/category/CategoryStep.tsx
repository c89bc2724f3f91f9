import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { Layout } from '../layout/Layout'
import { Fragments } from './Fragments'

interface CategoryStepProps extends ComponentProps<typeof Fragments.CategoryList> {
  title: string
  cta: string
  isLoading: boolean
  onContinue: () => void
  testID?: string
}

/** What the pocket is for, the same for a new one and for one that changes. */
export const CategoryStep = ({ title, cta, isLoading, onContinue, testID, ...list }: CategoryStepProps) => (
  <Layout.Wrapper>
    <Layout.Content>
      <Text.Title variant="screen" role="heading" style={useStyles().title}>
        {title}
      </Text.Title>
      {isLoading ? <Fragments.Loading /> : <Fragments.CategoryList {...list} />}
    </Layout.Content>
    <Layout.Footer>
      <Button.Primary isFullWidth testID={testID} onPress={onContinue}>
        {cta}
      </Button.Primary>
    </Layout.Footer>
  </Layout.Wrapper>
)

const useStyles = makeStyles((theme) => ({ title: { marginVertical: theme.Spacing24 } }))
