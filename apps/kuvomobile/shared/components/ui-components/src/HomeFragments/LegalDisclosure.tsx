import { Text } from '@kuvo/ui-kit'

/** Which company stands behind what a home shows. */
export const LegalDisclosure = ({ legalDisclosure }: { legalDisclosure: string }) => (
  <Text.Body align="center" intensity="weak">
    {legalDisclosure}
  </Text.Body>
)
