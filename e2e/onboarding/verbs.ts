/*
 * Walks through the registration of a shop on behalf of the tests. registerShop runs the whole
 * form and calls the other two for the client question and the shop's name; these expect their
 * screen to be open already and leave "Continuar" to the caller.
 */
import { expect, type Page } from '@playwright/test';
import { choose, chooser, field, picture, shows, tap, type } from '../walk';

export async function answerAsClient(page: Page, clientNumber: string) {
  await choose(page, 'Sí');
  await page.getByRole('checkbox', { name: 'Jueves' }).tap();
  await type(page, 'Número de cliente', clientNumber);
}

export async function nameTheShop(page: Page) {
  await type(page, 'Nombre de la tienda', 'La Victoria');
  await chooser(page, 'Giro de la tienda').tap();
  await choose(page, 'Cremería');
}

/** The cremería "La Victoria", from the question for the postal code to the good news. */
export async function registerShop(page: Page) {
  await type(page, 'Código postal', '64720');
  await picture(page, 'registration-zip-code');
  await tap(page, 'Continuar');
  await shows(page, '¡Listo!');
  await tap(page, 'Comenzar registro');

  await answerAsClient(page, 'mty2001');
  await tap(page, 'Continuar');
  await shows(page, 'Ingresa la dirección de tu negocio');
  await tap(page, 'Ingresar manualmente');
  // Typed without naming a field, so manual entry has to focus the search itself. Lower case
  // without the accent must still find "Calle Jazmín 128".
  await page.keyboard.type('jazmin 128');
  await tap(page, 'Calle Jazmín 128');

  await expect(field(page, 'Calle')).toHaveValue('Calle Jazmín');
  await expect(field(page, 'Delegación o municipio')).toHaveValue('Monterrey');
  await type(page, 'Número interior (opcional)', 'B');
  await tap(page, 'Siguiente');

  await shows(page, 'Conozcamos tu tienda');
  await nameTheShop(page);
  await tap(page, 'Continuar');
  await shows(page, '¡Ya eres parte de Tolvek®!');
  await picture(page, 'registration-all-set');
}
