import { renderScreen } from '@kuvo/render-screen'
import { CHANNELS_LINKS } from '@kuvo/util-contact-channels'
import { Envs, Installation } from '@kuvo/util-environment'
import { screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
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

const browser = () => screen.root?.queryAll(({ type }) => type === 'WebView')[0]?.props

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
  [PersonaDataAuthorizationCf, `${Envs.KUVO_DOMAIN}/pa-cuenta`],
])('a document is the one that was accepted, and says where it stands', async (Document, address) => {
  expect(await open(Document)).toEqual({ address, removes: '(["header","footer"])' })
  expect(screen.getByText(address)).toBeOnTheScreen()
})

test('the questions lose the site’s frame, the authority keeps its own', async () => {
  expect(await open(FrequentQuestions)).toEqual({
    address: `${Envs.KUVO_DOMAIN}/preguntas-frecuentes`,
    removes: '(["header","footer"])',
  })
  expect(await open(SuperIndustryAndCommerce)).toEqual({ address: CHANNELS_LINKS.sic_url, removes: '([])' })
})

test('a link to another site opens outside', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  await open(PrivacyPolicy)
  expect(browser()?.onShouldStartLoadWithRequest({ url: 'https://other.example/' })).toBe(false)
  expect(openURL).toHaveBeenCalledWith('https://other.example/')
})
