import { beginsAt, createKuvoStackNavigator, DocumentsRoutesNavigator } from '@kuvo/util-navigation'
import { GoodStandingCertificatesScreen } from './certificates/GoodStandingCertificatesScreen'
import { DocumentsScreen } from './DocumentsScreen'
import { MonthlyStatementsScreen } from './statements/MonthlyStatementsScreen'
import { DocumentViewerScreen } from './viewer/DocumentViewerScreen'

const Routes = DocumentsRoutesNavigator
const Stack = createKuvoStackNavigator()

export const DocumentsScreens = {
  DocumentsScreen,
  GoodStandingCertificatesScreen,
  MonthlyStatementsScreen,
  DocumentViewerScreen,
}

export const DocumentsModuleStackNavigator = () => (
  <Stack.Navigator
    initialRouteName={Routes.FEATURE_MODULE_DOCUMENTS}
    screenOptions={{ headerShown: false, gestureEnabled: false }}
  >
    <Stack.Screen name={Routes.FEATURE_MODULE_DOCUMENTS} component={DocumentsScreens.DocumentsScreen} />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_DOCUMENTS_GOOD_STANDING_CERTIFICATES}
      component={DocumentsScreens.GoodStandingCertificatesScreen}
    />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_DOCUMENTS_MONTHLY_STATEMENTS}
      component={DocumentsScreens.MonthlyStatementsScreen}
    />
    <Stack.Screen
      name={Routes.FEATURE_MODULE_DOCUMENTS_DOCUMENT_VIEWER}
      component={DocumentsScreens.DocumentViewerScreen}
      layout={beginsAt(Routes.FEATURE_MODULE_DOCUMENTS)}
    />
  </Stack.Navigator>
)

/** The client's papers, for whoever hosts them. */
export const DocumentsModuleNavigation = { DocumentsModuleStackNavigator, DocumentsRoutesNavigator }
