import { flow, goBack, navigate, navigateWith, resetTo, silent } from './flow';
import {
  MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as AddressRoute,
  MY_BUSINESS_INFORMATION_EDIT_SCREENS,
  MY_BUSINESS_INFORMATION_SCREENS,
  MyAccountFlowScreen as Route,
  MyBusinessFlowScreen,
} from './routes';

const myBusinessSteps = {
  pushToTransactionDetail: navigateWith(MyBusinessFlowScreen.TRANSACTION_DETAIL),
  goBackToMyBusiness: goBack,
};

export class MyBusinessFlowNative extends flow(myBusinessSteps) {}
export class MyBusinessFlowFake extends silent(myBusinessSteps) {}

const myAccountSteps = {
  pushToSuccessRegisterInformation: navigate(Route.SUCCESS_REGISTER_INFORMATION),
  pushToRegisterFiscalInformation: navigate(Route.REGISTER_FISCAL_INFORMATION),
  goToPreviousScreen: goBack,
  pushToAddCreditCard: navigate(Route.ADD_CREDIT_CARD),
  pushToRegisterClabeAccount: navigate(Route.REGISTER_CLABE_ACCOUNT),
  pushToEditPersonalInformation: navigate(Route.EDIT_PERSONAL_INFORMATION),
  pushToMyPersonalInformation: navigate(Route.MY_PERSONAL_INFORMATION),
  pushToMyBusinessInformation: navigate(Route.MY_BUSINESS_INFORMATION),
  resetToMyBusinessInformation: resetTo(Route.MY_BUSINESS_INFORMATION),
  pushToMyTolvekTerminal: navigate(Route.MY_TOLVEK_TERMINAL),
  pushToMyCreditCards: navigate(Route.MY_CREDIT_CARDS),
  pushToMyAccountInformation: navigate(Route.MY_ACCOUNT_INFORMATION),
};

export class MyAccountFlowNative extends flow(myAccountSteps) {}
export class MyAccountFlowFake extends silent(myAccountSteps) {}

const businessInformationSteps = {
  pushToDetail: navigate(MY_BUSINESS_INFORMATION_SCREENS.DETAIL),
  pushToEdit: navigateWith(MY_BUSINESS_INFORMATION_SCREENS.EDIT),
};

export class MyBusinessInformationNative extends flow(businessInformationSteps) {}
export class MyBusinessInformationFlowFake extends silent(businessInformationSteps) {}

const businessInformationEditSteps = {
  pushToEditAddress: navigateWith(MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS),
};

export class MyBusinessInformationEditNative extends flow(businessInformationEditSteps) {}
export class MyBusinessInformationEditFlowFake extends silent(businessInformationEditSteps) {}

const editAddressSteps = {
  pushToSelectInputSource: navigate(AddressRoute.SELECT_INPUT_SOURCE),
  pushToPermissionsRequired: navigate(AddressRoute.PERMISSIONS_REQUIRED),
  pushToInputSource: navigateWith(AddressRoute.INPUT_SOURCE),
  pushToForm: navigate(AddressRoute.FORM),
  pushToProcessing: navigate(AddressRoute.PROCESSING),
};

export class MyBusinessInformationEditAddressNative extends flow(editAddressSteps) {}
export class MyBusinessInformationEditAddressFlowFake extends silent(editAddressSteps) {}
