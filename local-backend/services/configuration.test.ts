import { ZipCodeNotFoundError } from '../../src/domain/errors';
import { signedInAs } from '../../src/testing/answering';
import { MarketplaceManagementRepositoryApi } from '../../src/infrastructure/repositories/MarketplaceManagementRepositoryApi';
import { MetaRepositoryApi } from '../../src/infrastructure/repositories/MetaRepositoryApi';
import { ContentfulApi } from '../../src/infrastructure/services/ContentfulApi';
import { PlaceAutocompleterGooglePlaces } from '../../src/infrastructure/services/PlaceAutocompleterGooglePlaces';
import { sessionOf } from '../sessionOf';
import { startBackend, type Backend } from '../startBackend';
import { logCredentials } from './storage';

let backend: Backend;
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  backend = await startBackend();
});
afterEach(() => backend.stop());

it('tells flags and required versions to anybody', async () => {
  sessionOf(backend, 'rosa');
  const nobody = signedInAs('', { getAuthorizationHeader: () => Promise.reject(new Error('No session')) });
  backend.world.flags.isUnderMaintenance = true;
  backend.world.requiredVersion = '2.1.0';

  const flags = await new MarketplaceManagementRepositoryApi(nobody).fetchFeaturesFlags();
  expect(flags).toEqual({ isUnderMaintenance: true, showRequestInvoiceSwitch: true, isChangeAddressVisible: true });
  expect(await new MetaRepositoryApi().getAppRequiredVersions()).toEqual([
    { id: expect.any(String), operatingSystem: 'ANDROID', requiredVersion: '2.1.0' },
    { id: expect.any(String), operatingSystem: 'IOS', requiredVersion: '2.1.0' },
  ]);
  expect(backend.requests.map(({ authorization }) => authorization)).toEqual([undefined, undefined]);
});

it('tells a shop keeper what he may see and where he may live', async () => {
  const rosa = new MarketplaceManagementRepositoryApi(sessionOf(backend, 'rosa'));
  const julian = new MarketplaceManagementRepositoryApi(sessionOf(backend, 'julian'));

  expect(await rosa.fetchMenuOptions()).toMatchObject({ charge: true, pay: true });
  expect(await julian.fetchMenuOptions()).toMatchObject({ charge: false, pay: false });
  expect(await rosa.fetchConfigurationVariables()).toMatchObject({ orderMinimumPurchaseQuantity: 30000 });
  expect((await rosa.fetchTermsAndPolitics('TERMS_OF_SERVICE_GIRO')).url).toContain('/site/terms_of_service_giro');
  expect(await rosa.fetchUserAWSCredentials()).toEqual(logCredentials(backend.world.accountById('rosa')!));
  const [place] = await rosa.checkZipCode('64720');
  expect(place).toMatchObject({ municipality: 'Monterrey', settlementNames: expect.arrayContaining(['Las Brisas']) });
  await expect(rosa.checkZipCode('00000')).rejects.toThrow(ZipCodeNotFoundError);
});

it('finds an address by what is typed, its position, and the address again', async () => {
  sessionOf(backend, 'rosa');
  const { address, position } = backend.world.accountById('rosa')!.shop!;
  const places = new PlaceAutocompleterGooglePlaces();

  const [prediction] = await places.search('jazmin 128');
  const { mainText, secondaryText, placeId } = prediction!;
  const location = await places.getLocationFromAddress(`${mainText}, ${secondaryText}`);
  expect(location.latitude).toBeCloseTo(position.latitude, 4);
  expect(location.longitude).toBeCloseTo(position.longitude, 4);

  const { street, number, zipCode } = address;
  const [marker, ...others] = await places.getAddressFromLocation(location);
  expect(marker!.address).toMatchObject({ street, number, zipCode, state: 'Nuevo León' });
  expect(others).toHaveLength(2);
  expect(await places.getDetails(placeId)).toEqual(marker!.address);

  expect(await places.search('zzz')).toEqual([]);
  expect(await places.getAddressFromLocation({ latitude: 19.4, longitude: -99.1 })).toEqual([]);
});

it('gives the banners that exist, in order', async () => {
  sessionOf(backend, 'rosa');
  const banners = await new ContentfulApi().getPaymentSectionBanners();
  const drawn = banners.map((address) => atob(address.split(',')[1]!));
  expect(drawn.map((svg) => /Recarga|Paga|Gana/.exec(svg)?.[0])).toEqual(['Recarga', 'Paga', 'Gana']);
});
