import { TpvState, type RegisterBusinessRequest } from '@/domain/sales/cardMerchant';
import type { TPVStatus } from '@/domain/sales/cardTerminal';
import { UserInformation } from '@/domain/session/UserInformation';
import { removeSpaces } from '@/domain/text';

const CLABE_ACCOUNT_TYPE = 3;

/** The birth date comes as day/month/year. */
export function RegisterBusinessBody(
  names: string,
  fatherLastName: string,
  motherLastName: string,
  birthDate: string,
  clabeAccount: string,
  checkRecipientResources: boolean,
  tpvStatus?: TPVStatus,
  user?: UserInformation,
  now = new Date(),
): RegisterBusinessRequest {
  const [name = '', ...furtherNames] = names.trim().split(/\s+/);
  // "+52" and ten digits.
  const phone = user?.phoneNumber ?? '';
  const address = UserInformation.getAddress(user);
  return {
    merchant: {
      name,
      middleName: furtherNames.join(' '),
      lastName: fatherLastName.trim(),
      mothersName: motherLastName.trim(),
      birthDate,
      phoneCityCode: phone.slice(1, 3),
      phoneNumber: phone.slice(5),
      phoneExtension: phone.slice(1, 3),
      cellPhone: phone.slice(3),
      address: {
        street: address?.street ?? '',
        externalNumber: address?.number ?? '',
        internalNumber: address?.interiorNumber ?? '',
        zipCode: address?.zipCode ?? '',
        colony: address?.colonyOrNeighborhood ?? '',
        municipality: address?.city ?? '',
        state: address?.state ?? '',
      },
      bankAccount: { account: removeSpaces(clabeAccount), accountType: CLABE_ACCOUNT_TYPE },
      checkRecipentResources: checkRecipientResources,
    },
    tpv: {
      serialNumber: tpvStatus?.hardwareInfo?.serialNumber ?? '',
      model: tpvStatus?.hardwareInfo?.modelDevice ?? '',
      status: TpvState.IN_PROCESS_TOLVEK,
      createdTime: now.getTime(),
      country: 'n/a',
      saleDate: now.getTime(),
      salesOrderNumber: 'n/a',
    },
  };
}
