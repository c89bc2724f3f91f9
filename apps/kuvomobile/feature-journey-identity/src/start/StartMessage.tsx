import { Text } from '@kuvo/ui-kit'

interface StartMessageProps {
  title: string
  subtitle: string
}

export function StartMessage({ title, subtitle }: StartMessageProps) {
  return (
    <>
      <Text.Display variant="large" color="contrast" role="heading">
        {title}
      </Text.Display>
      <Text.Body variant="large" intensity="weakest">
        {subtitle}
      </Text.Body>
    </>
  )
}
