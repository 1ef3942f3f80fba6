/*
 * Lists and deletes a shopkeeper's saved cards, then opens the payment gateway's page for a new
 * one. Deletions are lost before or after they take effect, and the list is checked against what
 * really happened. At the end the form that opened the gateway's page is taken from the backend's
 * record and sent again with one value altered, to show that the signature covers it.
 */
import { expect } from '@playwright/test';
import {
  button,
  goHome,
  hold,
  lose,
  openScreen,
  picture,
  reads,
  readsOfLostConnection,
  sent,
  shows,
  tap,
  test,
  words,
} from '../walk';

test("saved cards are listed and deleted, and the gateway's page opens for our form alone", async ({
  page,
  backend,
  request,
}) => {
  const shop = backend.world.accountById('rosa')!.shop!;
  // These characters have a meaning of their own in an encoded form, so they show whether the
  // address survives the encoding. Of `#12#` the first sign is dropped and the last one kept,
  // giving `12#` in the signed line.
  shop.address = { ...shop.address, street: 'Peña & Peña', number: '#12#', interiorNumber: 'B+' };
  await goHome(page, backend);
  await lose(page, '/payment-methods', { times: 2 });
  await openScreen(page, ['HOME', 'MY_ACCOUNT', 'MY_CREDIT_CARDS']);
  // A new card can be added even while the list cannot be read.
  await expect(button(page, /^Agregar nueva tarjeta/)).toBeVisible();
  await tap(page, 'Reintentar');
  await reads(page, '**** **** **** 4821');
  await picture(page, 'business-cards');

  await tap(page, 'Eliminar la tarjeta terminada en 4821');
  await shows(page, '¿Quieres eliminar está tarjeta?');
  await picture(page, 'business-cards-delete');
  await lose(page, '/payment-methods/');
  await tap(page, 'Si, borrar tarjeta');
  await readsOfLostConnection(page);
  const release = await hold(page, '/payment-methods/');
  // Two quick taps while the request is held must lead to a single deletion. The count of one
  // further down confirms it, as the deletion lost before never reached the backend.
  await button(page, 'Si, borrar tarjeta').dblclick();
  await release();
  await shows(page, '¡Lo hemos hecho!');
  await expect(button(page, 'Si, borrar tarjeta')).toHaveCount(0);
  await picture(page, 'business-cards-deleted');
  await tap(page, 'Continuar');
  await expect(words(page, /^\*{4}/)).toHaveText(['**** **** **** 1177']);
  expect(sent(backend, 'POST /core/api/v1/payment-methods/')).toHaveLength(1);

  await tap(page, 'Eliminar la tarjeta terminada en 1177');
  // This time the deletion is carried out and only its answer is lost. The app reports a lost
  // connection, yet it has to close the dialog and stop listing the card.
  await lose(page, '/payment-methods/', { isDone: true });
  await tap(page, 'Si, borrar tarjeta');
  await readsOfLostConnection(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(words(page, /^\*{4}/)).toHaveCount(0);

  await tap(page, /^Agregar nueva tarjeta/);
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Tarjeta nueva');
  await picture(page, 'business-cards-gateway');
  const form = new URLSearchParams(
    backend.requests.filter(({ path }) => path.endsWith('/token/create')).at(-1)!.body as string,
  );
  expect(Object.fromEntries(form)).toMatchObject({
    signed_field_names:
      'access_key,profile_id,transaction_uuid,signed_field_names,unsigned_field_names,signed_date_time,locale,transaction_type,reference_number,amount,currency,bill_to_address_city,bill_to_address_country,bill_to_address_postal_code,bill_to_address_line1,bill_to_phone',
    signed_date_time: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/),
    bill_to_address_line1: 'Peña & Peña 12# Int B+, Las Brisas',
    bill_to_phone: '8112345678',
  });
  // Everything else stays as it was signed, so the changed amount alone has to bring the refusal.
  form.set('amount', '1.00');
  const altered = await request.post(`${backend.settings.SECURE_ACCEPTANCE_URL}/token/create`, { data: String(form) });
  expect(altered.status()).toBe(403);
});
