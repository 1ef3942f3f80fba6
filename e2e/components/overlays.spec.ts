import { expect, type Page } from '@playwright/test';
import { openStory, picture, placeAtRest, SMALL_PHONE, swipe, tap, test } from '../walk';
import { openStoryWithStillClock } from './verbs';

test('a dialog holds the focus, stays until its owner hides it, and is answered once', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Modals');
  for (const [name, title, answer] of [
    ['Cancelation', '¿Quieres salir del registro?', 'Cancelar'],
    ['Horizontal', '¿Quieres retroceder?', 'Continuar'],
    ['Vertical', 'Permisos de Tolvek®', 'Ahora no'],
  ] as const) {
    await tap(page, name);
    const dialog = page.getByRole('dialog', { name: title });
    await expect(dialog.getByRole('button').first()).toBeFocused();
    await placeAtRest(dialog);
    await picture(page, `modal-${name}`);
    await page.keyboard.press('Escape');
    await page.touchscreen.tap(180, 20);
    await expect(dialog).toBeVisible();
    const { x, y } = (await dialog.getByRole('button', { name: answer, exact: true }).boundingBox())!;
    await page.touchscreen.tap(x + 9, y + 9);
    await page.touchscreen.tap(x + 9, y + 9);
    await expect(dialog).toHaveCount(0);
    await expect(page.getByRole('button', { name })).toBeFocused();
  }
  await expect(page.getByText('Respuestas: 3')).toBeVisible();
});

test('an undo only undoes; time and a touch on the countdown only hide the notice', async ({ page, catalogue }) => {
  await openStoryWithStillClock(page, catalogue, 'UndoNotifications');
  const notice = page.getByRole('dialog', { name: '¿Vaciar el carrito?' });
  const countdown = (seconds: number) => notice.getByRole('button', { name: `Eliminar en 0:0${seconds}` });

  await tap(page, 'Delete');
  await expect(countdown(4)).toBeVisible();
  await page.clock.runFor(2000);
  await expect(countdown(2)).toBeVisible();
  await picture(page, 'undo');
  await tap(page, 'Cancelar');
  await expect(page.getByText('Pasó: deshacer', { exact: true })).toBeVisible();
  await countdown(2).tap();
  await expect(page.getByText('Pasó: deshacer, se queda', { exact: true })).toBeVisible();

  await tap(page, 'Delete');
  await expect(countdown(4)).toBeVisible();
  await page.clock.runFor(3999);
  await expect(countdown(1)).toBeVisible();
  await page.clock.runFor(1);
  await expect(notice).toHaveCount(0);
  await expect(page.getByText('Pasó: deshacer, se queda, Delete terminó', { exact: true })).toBeVisible();

  await tap(page, 'Favorite');
  await expect(page.getByRole('alert')).toContainText('Agregado a favoritos');
  await tap(page, 'Cerrar');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a notice that its parent opens is closed by its button or its cross, nothing else', async ({
  page,
  catalogue,
}) => {
  await openStory(page, catalogue, 'NotificationModals');
  const notice = page.getByRole('dialog', { name: 'Tu saldo es bajo' });
  for (const [kind, wayOut, buttons] of [
    ['warning', 'Agregar saldo', 2],
    ['error', 'Cerrar', 1],
  ] as const) {
    await tap(page, kind);
    await expect(notice.getByRole('button')).toHaveCount(buttons);
    await picture(page, `notice-${kind}`);
    await page.keyboard.press('Escape');
    await page.touchscreen.tap(180, 400);
    await tap(page, wayOut);
    await expect(notice).toHaveCount(0);
  }
});

async function openLongSheet(page: Page) {
  await tap(page, 'Larga');
  const sheet = page.getByRole('dialog', { name: 'Tipo de negocio' });
  const row = (number: number) => sheet.getByRole('radio').nth(number - 1);
  const top = async () => Math.round((await row(1).boundingBox())!.y);
  /** By its first row. The header takes over from the title row when the sheet has arrived. */
  const standsAt = async (stop: 'open' | 'full') => {
    await expect.poll(top).toBe(stop === 'full' ? 48 : Math.round(0.4 * page.viewportSize()!.height) + 64);
    await expect(sheet.getByRole('button', { name: 'Ver más', expanded: stop === 'full' })).toBeAttached();
  };
  await standsAt('open');
  return { sheet, row, top, standsAt };
}

test('a sheet is drawn up to full screen, scrolls there, and is drawn down again', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'GestureSheets');
  const { sheet, row, top, standsAt } = await openLongSheet(page);
  await picture(page, 'sheet-long');

  await swipe(row(2), { y: 200 });
  await swipe(row(4), { y: -100 });
  await standsAt('full');
  await picture(page, 'sheet-full');
  await swipe(row(10), { y: -200 });
  await expect.poll(top).toBeLessThan(0);
  await swipe(row(6), { y: 400 });
  await standsAt('full');
  await swipe(row(4), { y: 100 });
  await standsAt('open');
  await expect(sheet.getByRole('radio', { checked: true })).toHaveCount(0);

  await page.touchscreen.tap(180, 100);
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Larga' })).toBeFocused();
});

test('a sheet goes to full screen by keyboard, and by a mouse that chooses nothing', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'GestureSheets');
  const { sheet, row, standsAt } = await openLongSheet(page);
  await page.keyboard.press('Enter');
  await standsAt('full');
  await page.keyboard.press('Enter');
  await standsAt('open');

  await page.mouse.move(180, 540);
  await page.mouse.down();
  await page.mouse.move(180, 440, { steps: 10 });
  await page.mouse.up();
  await standsAt('full');
  await expect(sheet.getByRole('radio', { checked: true })).toHaveCount(0);
  await row(2).click();
  await expect(row(2)).toBeChecked();
  await tap(page, 'Cerrar');
  await expect(sheet).toHaveCount(0);
});

test('a sheet that its caller presents tells when it is gone, whatever closed it', async ({ page, catalogue }) => {
  // Lower than the sheet would like to be.
  await page.setViewportSize(SMALL_PHONE);
  await openStory(page, catalogue, 'HandledSheets');
  const closed = (times: number) => expect(page.getByText(`Cerrada ${times} veces`)).toBeVisible();

  await tap(page, 'Abrir');
  await swipe(page.getByRole('radio').first(), { y: 300 });
  await picture(page, 'sheet-handled');
  await tap(page, 'Listo');
  await closed(1);

  await tap(page, 'Abrir cargando');
  await placeAtRest(page.getByRole('progressbar', { name: 'Cargando' }));
  // Until then a touch counts as the second half of the one that opened it.
  await expect(async () => {
    // Once the sheet is gone, this would open it anew.
    if (await page.getByRole('dialog').isVisible()) await page.touchscreen.tap(160, 10);
    await expect(page.getByText('Cerrada 2 veces')).toBeVisible({ timeout: 500 });
  }).toPass();

  await tap(page, 'Abrir');
  await placeAtRest(page.getByRole('radio').first());
  await page.keyboard.press('Escape');
  await closed(3);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('alerts wait for each other and are answered', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Alerts');
  const alert = page.getByRole('alertdialog');
  await tap(page, 'Dos avisos');
  await expect(alert).toContainText('No pudimos guardar tu pedido.');
  await picture(page, 'alert');
  const { x, y } = (await alert.getByRole('button').boundingBox())!;
  await page.touchscreen.tap(x + 9, y + 9);
  await page.touchscreen.tap(x + 9, y + 9);
  await expect(alert).toContainText('¿Borrar la tarjeta?');
  await page.keyboard.press('Escape');
  await expect(alert).toHaveCount(0);
  await expect(page.getByText('Respuestas: no')).toBeVisible();
});
