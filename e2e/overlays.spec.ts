import { expect, type Page } from '@playwright/test';
import { openStory, tap, test } from './walk';

const picture = async (page: Page, name: string) => {
  await page.waitForTimeout(600);
  await page.screenshot({ path: `build/pictures/${name}.png` });
};

/** Draws a finger over the screen, from one height to another. */
async function drag(page: Page, from: number, to: number) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map((y) => ({ x: 180, y })) });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step++) await touch('touchMove', from + ((to - from) * step) / 10);
  await touch('touchEnd');
}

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
  await openStory(page, catalogue, 'UndoNotifications');
  const notice = page.getByRole('dialog', { name: '¿Vaciar el carrito?' });

  await tap(page, 'Delete');
  await expect(notice.getByRole('button', { name: 'Eliminar en 0:03' })).toBeVisible();
  await page.screenshot({ path: 'build/pictures/undo.png' });
  await tap(page, 'Cancelar');
  await expect(page.getByText('Pasó: deshacer', { exact: true })).toBeVisible();
  await expect(notice).toBeVisible();
  await notice.getByRole('button', { name: 'Eliminar en' }).tap();
  await expect(page.getByText('Pasó: deshacer, se queda', { exact: true })).toBeVisible();

  await tap(page, 'Delete');
  await expect(notice.getByRole('button', { name: 'Eliminar en 0:04' })).toBeVisible();
  await expect(notice).toHaveCount(0);
  await expect(page.getByText('se queda, Delete terminó')).toBeVisible();

  await tap(page, 'Favorite');
  await expect(page.getByRole('alert')).toContainText('Agregado a favoritos');
  await picture(page, 'undo-favorite');
  await tap(page, 'Cerrar');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a sheet is drawn up to full screen, scrolls there, and is drawn down again', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'GestureSheets');
  await tap(page, 'Larga');
  const sheet = page.getByRole('dialog', { name: 'Tipo de negocio' });
  const first = sheet.getByText('Abarrotes 1', { exact: true });
  const top = async () => Math.round((await first.boundingBox())!.y);
  await expect.poll(top).toBe(390);
  await picture(page, 'sheet-long');

  await drag(page, 600, 500);
  await expect.poll(top).toBe(62);
  await picture(page, 'sheet-full');
  await drag(page, 600, 300);
  await expect.poll(top).toBeLessThan(0);
  await drag(page, 200, 700);
  await expect.poll(top).toBe(62);
  await drag(page, 200, 300);
  await expect.poll(top).toBe(390);

  await page.touchscreen.tap(180, 100);
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Larga' })).toBeFocused();
});

test('a sheet that its caller presents tells when it is gone, whatever closed it', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'HandledSheets');
  await tap(page, 'Abrir');
  await picture(page, 'sheet-handled');
  await tap(page, 'Listo');
  await expect(page.getByText('Cerrada 1 veces')).toBeVisible();
  await tap(page, 'Abrir cargando');
  await expect(page.getByTestId('loader-container')).toBeVisible();
  await page.touchscreen.tap(180, 100);
  await expect(page.getByText('Cerrada 2 veces')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('alerts wait for each other and are answered', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Alerts');
  const alert = page.getByRole('alertdialog');
  await tap(page, 'Dos avisos');
  await expect(alert).toContainText('No pudimos guardar tu pedido.');
  await picture(page, 'alert');
  await tap(page, 'OK');
  await expect(alert).toContainText('¿Borrar la tarjeta?');
  await page.keyboard.press('Escape');
  await expect(alert).toHaveCount(0);
  await expect(page.getByText('Respuestas: no')).toBeVisible();
});
