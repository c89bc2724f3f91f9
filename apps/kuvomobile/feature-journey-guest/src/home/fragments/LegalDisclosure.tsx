/*
 * Centres the legal text it is given, in weak type.
 */
import { Text } from '@kuvo/ui-kit'

export const LegalDisclosure = ({ legalDisclosure }: { legalDisclosure: string }) => (
  <Text.Body align="center" intensity="weak">
    {legalDisclosure}
  </Text.Body>
)
