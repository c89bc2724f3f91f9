import {
  beginsAt,
  type createKuvoStackNavigator,
  FeatureModuleDepositsSettingsRoutes as Routes,
} from '@kuvo/util-navigation'
import { useState } from 'react'
import { withAccount } from './layout/AccountGate'
import { MenuTitle, SettingsHeader } from './layout/SettingsHeader'
import { DepositsAccountLimitsNavigation } from './limits/DepositsAccountLimitsNavigation'
import { Screens } from './Screens'

type Stack = Pick<ReturnType<typeof createKuvoStackNavigator>, 'Group' | 'Screen'>

const { HandleLeft, HandleTitle } = SettingsHeader

/** The account's settings for the stack of whoever is logged in: `{useSettingsAccountNavigator(Stack)()}` */
export function useSettingsAccountNavigator(stack: Stack) {
  const [render] = useState(() => createScreens(stack))
  return render
}

function createScreens({ Group, Screen }: Stack) {
  const SettingsScreens = () => (
    <Group>
      <Group
        screenOptions={{
          headerShown: true,
          headerTransparent: true,
          headerShadowVisible: false,
          headerTitleAlign: 'center',
          headerLeft: () => <HandleLeft />,
          headerTitle: ({ children }) => <HandleTitle>{children}</HandleTitle>,
        }}
      >
        <Screen name={Routes.SETTINGS} getComponent={() => Screens.Settings} options={{ title: 'settings.title' }} />
        <Screen
          name={Routes.PERSONAL_INFO}
          getComponent={() => Screens.PersonalInfo}
          options={{ title: 'personal-info.title' }}
        />
        <Screen name={Routes.DOCS} getComponent={() => Screens.Documents} options={{ title: 'documents.title' }} />
        <Screen
          name={Routes.SECURITY}
          getComponent={() => Screens.Security}
          options={{ headerTitle: () => <MenuTitle name="security" /> }}
        />
        <Screen
          name={Routes.LEGAL}
          getComponent={() => Screens.Legal}
          options={{ headerTitle: () => <MenuTitle name="legal" /> }}
        />
        <Screen name={Routes.CUSTOMER_SERVICE} getComponent={() => Screens.CustomerService} />
        <Screen name={Routes.CONSUMER_ADVOCATE} getComponent={() => Screens.ConsumerAdvocate} />
        <Group screenLayout={withAccount}>
          <Screen name={Routes.STATEMENTS} getComponent={() => Screens.Statements} />
          <Screen name={Routes.ACCOUNT_CERTIFICATE} getComponent={() => Screens.AccountCertificate} />
          <Screen name={Routes.TAX_CERTIFICATE} getComponent={() => Screens.TaxCertificate} />
          <Screen name={Routes.ANNUAL_COST_REPORT} getComponent={() => Screens.AnnualCostReport} />
          <Screen name={Routes.TAXES} getComponent={() => Screens.MarkGmfAccount} />
          <Screen name={Routes.INCOMES} getComponent={() => Screens.Incomes} />
          <Screen name={Routes.OUTCOMES} getComponent={() => Screens.Outcomes} />
          <Screen name={Routes.RECURRENT_BUSINESSES} getComponent={() => Screens.RecurrentBusinesses} />
          <Screen name={Routes.CHANGE_STATUS_ACCOUNT} getComponent={() => Screens.ChangeStatusAccount} />
        </Group>
      </Group>
      <Group screenOptions={{ headerShown: false }}>
        <Group screenLayout={withAccount}>
          <Screen name={Routes.LIMITS} getComponent={() => DepositsAccountLimitsNavigation} />
          <Screen name={Routes.CLOSE_ACCOUNT} getComponent={() => Screens.CloseAccount} />
          <Screen name={Routes.CLOSE_ACCOUNT_FEEDBACK} getComponent={() => Screens.CloseAccountFeedback} />
        </Group>
        <Screen name={Routes.DOCUMENT_SENT} getComponent={() => Screens.DocumentSent} layout={beginsAt(Routes.DOCS)} />
        <Screen
          name={Routes.CHANGE_STATUS_ACCOUNT_FEEDBACK}
          getComponent={() => Screens.ChangeStatusAccountFeedback}
          layout={beginsAt(Routes.CHANGE_STATUS_ACCOUNT)}
        />
        <Screen name={Routes.SUPERINTENDENCIA} getComponent={() => Screens.Superintendencia} />
        <Screen name={Routes.SAVING_ACCOUNT_RULES} getComponent={() => Screens.SavingAccountRules} />
        <Screen name={Routes.PERSONAL_DATA} getComponent={() => Screens.PersonalData} />
        <Screen name={Routes.PRIVACY_POLICY} getComponent={() => Screens.PrivacyPolicy} />
      </Group>
    </Group>
  )
  return SettingsScreens
}
