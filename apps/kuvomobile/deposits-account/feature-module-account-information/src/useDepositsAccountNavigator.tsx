import { beginsAt, type createKuvoStackNavigator, FeatureModuleDepositsAccountRoutes } from '@kuvo/util-navigation'
import { useState } from 'react'
import { DepositsModuleScreens } from './DepositsModuleScreens'
import { Fragments } from './movement/Fragments'

const { WITHDRAWALS, DETAILS, INFO_MODAL, INFO_ACCOUNT, WELCOME, TRANSACTION_DETAILS, TRANSACTION_RECEIPT } =
  FeatureModuleDepositsAccountRoutes

type Stack = Pick<ReturnType<typeof createKuvoStackNavigator>, 'Group' | 'Screen'>

/** They speak of an account that is there; and a link could put somebody else's words into them. */
const fromHome = beginsAt()

const { HandleLeft, HandleTitle, HandleRight } = Fragments.Header

/** The account's screens for the stack of whoever is logged in: `{useDepositsAccountNavigator(Stack)()}` */
export function useDepositsAccountNavigator(stack: Stack) {
  const [render] = useState(() => createScreens(stack))
  return render
}

function createScreens({ Group, Screen }: Stack) {
  const BankingProductsGroupScreens = () => (
    <Group screenOptions={{ headerShown: false }}>
      <Group screenLayout={fromHome} screenOptions={{ presentation: 'transparentModal', animation: 'fade' }}>
        <Screen name={WITHDRAWALS} getComponent={() => DepositsModuleScreens.Withdrawals} />
        <Screen name={DETAILS} getComponent={() => DepositsModuleScreens.AccountDetails} />
        <Screen name={INFO_MODAL} getComponent={() => DepositsModuleScreens.InfoModal} />
        <Screen name={INFO_ACCOUNT} getComponent={() => DepositsModuleScreens.InfoAccount} />
      </Group>
      <Screen
        name={WELCOME}
        getComponent={() => DepositsModuleScreens.Welcome}
        layout={fromHome}
        options={{ headerShown: false, presentation: 'card' }}
      />
      <Group
        screenOptions={{
          headerShown: true,
          headerTransparent: true,
          headerShadowVisible: false,
          headerTitleAlign: 'center',
          headerLeft: () => <HandleLeft />,
          headerTitle: ({ children }) => <HandleTitle title={children} />,
          headerRight: () => <HandleRight />,
        }}
      >
        <Screen
          name={TRANSACTION_DETAILS}
          getComponent={() => DepositsModuleScreens.TransactionDetails}
          options={{ title: 'detail' }}
        />
        <Screen
          name={TRANSACTION_RECEIPT}
          getComponent={() => DepositsModuleScreens.TransactionReceipt}
          options={{ title: 'receipt' }}
        />
      </Group>
    </Group>
  )
  return BankingProductsGroupScreens
}
