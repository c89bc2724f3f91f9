/*
 * Shows the expiration and the terms as small, weak text, the link going with the terms only; with
 * neither it leaves no empty View behind.
 */
import { View } from 'react-native'
import type { extractTerms } from '../templates/templates'
import { IncentiveText } from './IncentiveText'

type SmallPrintProps = ReturnType<typeof extractTerms>

export function SmallPrint({ expiration, terms, termsLink }: SmallPrintProps) {
  if (!expiration && !terms) return null
  return (
    <View>
      {expiration && <IncentiveText isSmall text={expiration} intensity="weak" />}
      {terms && <IncentiveText isSmall text={terms} termsLink={termsLink} intensity="weak" />}
    </View>
  )
}
