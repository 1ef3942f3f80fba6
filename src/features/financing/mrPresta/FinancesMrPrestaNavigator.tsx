import { PortalProvider } from '@gorhom/portal';
import { createStackNavigator } from '@react-navigation/stack';
import { FinancesMrPrestaFlowScreen as Route } from '@/navigation/routes';
import { financesHeader } from '../shared/financesHeader';
import { MrPrestaAddressForm } from './MrPrestaAddressForm';
import { MrPrestaApplicantForm } from './MrPrestaApplicantForm';
import { MrPrestaBureauForm } from './MrPrestaBureauForm';
import { MrPrestaDocuments } from './MrPrestaDocuments';
import { MrPrestaHome } from './MrPrestaHome';
import { MrPrestaPermissions } from './MrPrestaPermissions';
import { MrPrestaSecondApplicantForm } from './MrPrestaSecondApplicantForm';
import { MrPrestaValidateCode } from './MrPrestaValidateCode';
import { MrPrestaFaceScan } from './scans/MrPrestaFaceScan';
import { MrPrestaIDScan } from './scans/MrPrestaIDScan';
import { MrPrestaInvoiceScan } from './scans/MrPrestaInvoiceScan';

const Stack = createStackNavigator();

/** No screen opens this application, and no service takes what it collects. */
export const FinancesMrPrestaNavigator = () => (
  <PortalProvider>
    <Stack.Navigator screenOptions={financesHeader({ type: 'PROPAGA' })}>
      <Stack.Screen name={Route.HOME_MR_PRESTA} getComponent={() => MrPrestaHome} />
      <Stack.Screen name={Route.APPLICANT_FORM} getComponent={() => MrPrestaApplicantForm} />
      <Stack.Screen name={Route.SECOND_APPLICANT_FORM} getComponent={() => MrPrestaSecondApplicantForm} />
      <Stack.Screen name={Route.ADDRESS_FORM} getComponent={() => MrPrestaAddressForm} />
      <Stack.Screen name={Route.BUREAU_FORM} getComponent={() => MrPrestaBureauForm} />
      <Stack.Screen name={Route.VALIDATE_CODE} getComponent={() => MrPrestaValidateCode} />
      <Stack.Screen name={Route.PERMISSIONS} getComponent={() => MrPrestaPermissions} />
      <Stack.Screen name={Route.DOCUMENTS} getComponent={() => MrPrestaDocuments} />
      <Stack.Screen name={Route.FACE_SCAN} getComponent={() => MrPrestaFaceScan} />
      <Stack.Screen name={Route.ID_SCAN} getComponent={() => MrPrestaIDScan} />
      <Stack.Screen name={Route.INVOICE_SCAN} getComponent={() => MrPrestaInvoiceScan} />
    </Stack.Navigator>
  </PortalProvider>
);
