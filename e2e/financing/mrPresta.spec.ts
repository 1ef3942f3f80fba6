import { expect, type Page } from '@playwright/test';
import {
  button,
  chooser,
  enterCode,
  field,
  fill,
  goHome,
  hold,
  lose,
  openScreen,
  pick,
  reads,
  sent,
  shows,
  SMALL_PHONE,
  swipe,
  tap,
  test,
} from '../walk';
import { look, turnBirthYear } from './verbs';

const box = (page: Page, name: string) => page.getByRole('checkbox', { name });

const dragMap = (page: Page) => swipe(page.getByTestId('map'), { x: -80 });

test('the application goes from its welcome to three photos, and sends none of it', async ({ page, backend }) => {
  await goHome(page, backend);
  await openScreen(page, ['FINANCES_MRPRESTA']);
  await reads(page, '$12,000');
  await look(page, 'presta-welcome');
  await tap(page, 'Me interesa');

  // First: a fault in the last field scrolls the form, which would take the chooser from under the finger.
  await pick(page, 'Género', 'Femenino');
  await fill(page, {
    'Nombre (s)': 'Zulema',
    'Apellido paterno': 'Quiroga',
    'Apellido materno': 'Xol',
    'Ingresa el correo electrónico': 'zulema@tienda.example',
    'Confirma el correo electrónico': 'zulema',
  });
  await reads(page, 'Los correos deben coincidir');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'presta-applicant');
  await fill(page, { 'Confirma el correo electrónico': 'zulema@tienda.example' });
  await tap(page, 'Continuar');

  await fill(page, { 'Lugar de nacimiento': 'Zacatecas', Homoclave: 'a1b' });
  await pick(page, 'Nacionalidad', 'Mexicana');
  await turnBirthYear(page, -1);
  await expect(field(page, 'RFC')).toHaveValue(/^QUXZ\d{6}$/);
  await look(page, 'presta-identity');
  await tap(page, 'Continuar');

  await fill(page, { Calle: 'Faroles', 'Número exterior': '15', 'Código postal': '99999' });
  await reads(page, 'El código postal no fue encontrado');
  await look(page, 'presta-address');
  const release = await hold(page, '/by-zipcode/64000');
  const asked = page.waitForRequest(/by-zipcode\/64000/);
  await fill(page, { 'Código postal': '64000' });
  await asked;
  await fill(page, { 'Código postal': '64720' });
  await expect(chooser(page, 'Colonia')).toBeVisible();
  await release();
  await expect(button(page, 'Continuar')).toBeDisabled();
  await pick(page, 'Colonia', 'Las Brisas');
  await reads(page, 'Faroles 15, Las Brisas, Monterrey, Nuevo León');
  await page.getByTestId('map').scrollIntoViewIfNeeded();
  await look(page, 'presta-map');
  await dragMap(page);
  await expect.poll(() => sent(backend, '/geocode/')).toHaveLength(2);
  await lose(page, '/geocode/');
  await dragMap(page);
  await reads(page, 'No se encontraron direcciones de acuerdo a tu ubicación');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(field(page, 'Calle')).toHaveValue('Faroles');
  await tap(page, 'Continuar');

  await reads(page, '+52 81 1234 5678');
  await box(page, 'Acepto la consulta').tap();
  await pick(page, '¿Has tenido crédito hipotecario?', 'No');
  await pick(page, '¿Tuviste crédito automotriz', 'No');
  await pick(page, '¿Tienes tarjeta de crédito?', 'Si');
  await expect(button(page, 'Enviar vía WhatsApp')).toBeDisabled();
  await fill(page, { 'Ingresa últimos 4 dígitos': '7351' });
  await look(page, 'presta-bureau');
  await tap(page, 'Enviar vía WhatsApp');

  await shows(page, 'Por favor ingresa el código');
  await look(page, 'presta-code');
  await enterCode(page, '4821');
  await shows(page, 'Buenas noticias');
  await look(page, 'presta-good-news');
  await tap(page, 'Lo quiero');

  await expect(box(page, 'Habilita la geolocalización')).toBeChecked();
  await box(page, 'Habilita la cámara').tap();
  await tap(page, 'No permitir');
  await expect(box(page, 'Habilita la cámara')).not.toBeChecked();
  await expect(button(page, 'Continuar')).toBeDisabled();
  await look(page, 'presta-permissions');
  await box(page, 'Habilita la cámara').tap();
  await tap(page, 'Permitir');
  await tap(page, 'Continuar');

  await shows(page, 'Documentación');
  await look(page, 'presta-documents');
  await page.setViewportSize(SMALL_PHONE);
  await tap(page, 'Agregar Selfie');
  await expect(page.getByRole('img', { name: 'Selfie' })).toBeVisible();
  await look(page, 'presta-selfie');
  await tap(page, 'Guardar');
  await tap(page, 'Agregar Identificación oficial');
  await shows(page, 'ID frente');
  await look(page, 'presta-id');
  await tap(page, 'Tomar Foto');
  await shows(page, 'ID reverso');
  await tap(page, 'Tomar Foto');
  await tap(page, 'Guardar');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await tap(page, 'Agregar Comprobante domicilio');
  await tap(page, 'Tomar Foto');
  await expect(button(page, 'Guardar')).toBeVisible();
  await look(page, 'presta-invoice');
  await tap(page, 'Guardar');
  await expect(page.getByText('Carga de archivo exitosa')).toHaveCount(3);
  await expect(button(page, 'Continuar')).toBeEnabled();
  await look(page, 'presta-photos');
  await button(page, 'Eliminar archivo').first().tap();
  await expect(button(page, 'Agregar Selfie')).toBeVisible();

  expect(JSON.stringify(backend.requests.map(({ authorization: _, ...rest }) => rest))).not.toMatch(
    /zulema|quiroga|zacatecas|QUXZ|\b(7351|4821)\b|data:image/i,
  );
});
