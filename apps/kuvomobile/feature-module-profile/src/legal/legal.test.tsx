/*
 * Checks which address each legal screen opens, what is removed from the page, where outside links
 * go and how agreement is asked for. `open` renders a screen and reads the web view's props
 * through `browser`, and the tests compare these with the configured addresses. The last test puts
 * the hook in a component of its own, because the document screens use only its address.
 */
import { renderScreen } from '@kuvo/render-screen'
import { ModalProvider } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import { CHANNELS_LINKS } from '@kuvo/util-contact-channels'
import { Envs, Installation } from '@kuvo/util-environment'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'
import {
  PersonaDataAuthorizationCf,
  PersonalDataAuthorization,
  PrivacyPolicy,
  PrivacyPolicyCf,
  TermsAndConditions,
} from './documents'
import { FrequentQuestions } from './FrequentQuestions'
import { SuperIndustryAndCommerce } from './SuperIndustryAndCommerce'
import { useValidateLegalInfo } from './useValidateLegalInfo'

/**
 * The props of the first host element of type `WebView`, or undefined if the screen has none.
 */
const browser = () => screen.root?.queryAll(({ type }) => type === 'WebView')[0]?.props

/**
 * Reduces a screen to its address and the parts taken out of the page. The regex cuts the
 * bracketed list, such as `(["header","footer"])`, from the injected script. A screen without a
 * web view makes this throw at `source.uri`.
 */
async function open(Screen: ComponentType) {
  await renderScreen(Screen)
  const { source, injectedJavaScriptBeforeContentLoaded: script } = browser() ?? {}
  return { address: source.uri, removes: /\(\[.*\]\)/.exec(script)?.[0] }
}

test.each([
  [TermsAndConditions, Installation.KUVO_TERMS_URL],
  [PrivacyPolicy, Installation.PRIVACY_POLICY_URL],
  [PersonalDataAuthorization, Installation.DATA_TREATMENT_URL],
  [PrivacyPolicyCf, Installation.CF_PRIVACY_POLICY_URL],
  [PersonaDataAuthorizationCf, Installation.CF_DATA_TREATMENT_URL],
])('a document is the one that was accepted, and says where it stands', async (Document, address) => {
  expect(await open(Document)).toEqual({ address, removes: '(["header","footer"])' })
  // `showAddress` puts the address into the header as text, too.
  expect(screen.getByText(address)).toBeOnTheScreen()
})

test('the questions lose the site’s frame, the authority keeps its own', async () => {
  expect(await open(FrequentQuestions)).toEqual({
    address: `${Envs.KUVO_DOMAIN}/preguntas-frecuentes`,
    removes: '(["header","footer"])',
  })
  // With `showSiteHeader` the script is still injected, but its list is empty.
  expect(await open(SuperIndustryAndCommerce)).toEqual({ address: CHANNELS_LINKS.sic_url, removes: '([])' })
})

test('a link to another site opens outside', async () => {
  // Mocked so that no link really opens and the call can be checked.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  await open(PrivacyPolicy)
  // `false` keeps the web view from loading the address itself.
  expect(browser()?.onShouldStartLoadWithRequest({ url: 'https://other.example/' })).toBe(false)
  expect(openURL).toHaveBeenCalledWith('https://other.example/')
})

test('who doesn’t agree with a document is asked once more', async () => {
  function Document() {
    const { t } = useTranslation('feature-module-profile')
    const { isAccepted, handleAcceptance } = useValidateLegalInfo('private-policy', t)
    return <Text.Body onPress={handleAcceptance(false)}>{isAccepted ? 'agreed' : 'not agreed'}</Text.Body>
  }
  // The hook takes `showModal` from the context, so the provider has to stand around the
  // component.
  await renderScreen(Document, { Wrapper: ModalProvider })
  // The state starts as agreed; the press sets it to false, and the effect then opens the modal.
  await fireEvent.press(screen.getByText('agreed'))
  expect(screen.getByText('Política de privacidad')).toBeOnTheScreen()
  await fireEvent.press(screen.getByText('Estoy de acuerdo'))
  expect(screen.getByText('agreed')).toBeOnTheScreen()
  // Accepting hides the modal as well as changing the state.
  expect(screen.queryByText('Política de privacidad')).toBeNull()
})
