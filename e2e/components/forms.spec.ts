import { expect, type Page } from '@playwright/test';
import { choose, chooser, openStory, picture, radio, swipe, tap, test, touch } from '../walk';

const wheel = (page: Page, name: string) => page.getByRole('slider', { name });

test.beforeEach(({ page }) => page.clock.setFixedTime('2026-08-15T12:00:00-06:00'));

test('a wheel follows the finger, comes to rest on an item and never goes past today', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'DateWheels');
  const stands = (day: string, month: string) =>
    Promise.all([
      expect(wheel(page, 'Día')).toHaveAttribute('aria-valuetext', day),
      expect(wheel(page, 'Mes')).toHaveAttribute('aria-valuetext', month),
    ]);
  await stands('15', 'Agosto');
  await picture(page, 'DateWheels');

  await swipe(wheel(page, 'Mes'), { y: 95 });
  await stands('15', 'Junio');
  await swipe(wheel(page, 'Día'), { y: -135 });
  await stands('18', 'Junio');
  await tap(page, 'Aceptar');
  await expect(page.getByText('18/06/2026')).toBeVisible();

  await swipe(wheel(page, 'Mes'), { y: -135 });
  await stands('15', 'Agosto');
  // What is in the middle of the wheel is what is chosen.
  await expect.poll(() => wheel(page, 'Mes').evaluate((list) => list.scrollTop)).toBe(7 * 40);
});

test('a form takes texts, choices, amounts, dates and times', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'BoundForm');
  await page.getByRole('textbox', { name: 'Referencia' }).fill('a b');
  await expect(page.getByText('Usa letras y números, sin espacios')).toBeVisible();
  await picture(page, 'BoundForm');
  await page.getByRole('textbox', { name: 'Referencia' }).fill('folio7');
  await page.getByRole('textbox', { name: 'Monto' }).fill('1234.5');

  await chooser(page, 'Banco').tap();
  await picture(page, 'BoundForm-banks');
  await choose(page, 'Banorte');
  await chooser(page, 'Fecha').tap();
  await swipe(wheel(page, 'Día'), { y: 55 });
  await expect(wheel(page, 'Día')).toHaveAttribute('aria-valuetext', '14');
  await picture(page, 'BoundForm-date');
  await tap(page, 'Aceptar');
  await chooser(page, 'Hora').tap();
  await tap(page, 'Aceptar');
  await expect(chooser(page, 'Hora')).toHaveText('12:00:00');

  await tap(page, 'Enviar');
  const sent = {
    reference: 'folio7',
    phone: '5512345678',
    amount: '$ 1,234.50',
    bank: { key: 'Banorte', value: 'BANORTE' },
    date: '2026-08-14T18:00:00.000Z',
    time: '12:00:00',
  };
  await expect(page.getByText('"reference"')).toHaveText(JSON.stringify(sent));
});

test('a keyboard alone chooses from a list and turns a wheel', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'FormChoiceStates');
  await expect(chooser(page, 'País')).toHaveAttribute('aria-invalid', 'true');
  await chooser(page, 'País').press('Enter');
  await radio(page, 'Santander').press('Enter');
  await expect(chooser(page, 'País')).toHaveText(/Santander/);
  await expect(chooser(page, 'País')).toBeFocused();

  await chooser(page, 'Hora').press('Enter');
  await wheel(page, 'Minuto').press('ArrowDown');
  await expect(wheel(page, 'Minuto')).toHaveAttribute('aria-valuetext', '06');
  await page.getByRole('button', { name: 'Aceptar' }).press('Enter');
  await expect(chooser(page, 'Hora')).toHaveText('09:06:00');
});

test('on a low screen the buttons below the wheels stay in sight', async ({ page, catalogue }) => {
  await page.setViewportSize({ width: 360, height: 600 });
  await openStory(page, catalogue, 'BoundForm');
  await chooser(page, 'Fecha').tap();
  await expect(page.getByRole('button', { name: 'Aceptar' })).toBeInViewport({ ratio: 1 });
  await picture(page, 'BoundForm-low');
});

test('a field of a form with its texts in one group tells what is missing', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'FormRows');
  await page.getByRole('textbox', { name: 'Nombre de la tienda' }).tap();
  await page.keyboard.press('Tab');
  await expect(page.getByText('Introduce el nombre de la tienda')).toBeVisible();
  await expect(page.getByText('Introduce el giro de la tienda')).toBeVisible();
  await picture(page, 'FormRows');
  await page.getByRole('textbox', { name: 'Nombre de la tienda' }).fill('La Victoria');
  await expect(page.getByText('Introduce el nombre de la tienda')).toBeHidden();
});

test('a sheet tells its choice when it is confirmed, and keeps it', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'SelectSheet');
  const month = radio(page, 'Abril');
  await tap(page, 'Elegir mes');
  await touch(month);
  await tap(page, 'Cerrar');
  await expect(page.getByText('Sin mes')).toBeVisible();

  await tap(page, 'Elegir mes');
  await expect(month).toBeChecked();
  await picture(page, 'SelectSheet');
  await tap(page, 'Confirmar');
  await expect(page.getByText('abril', { exact: true })).toBeVisible();

  await tap(page, 'Elegir mes');
  await touch(month);
  await expect(month).not.toBeChecked();
  await tap(page, 'Confirmar');
  await expect(page.getByText('Sin mes')).toBeVisible();
});

test('a month shows all its days, and only allowed ones can be chosen', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'CalendarModals');
  await tap(page, 'Mes');
  await expect(radio(page, '14 de Agosto 2026')).toBeDisabled();
  await picture(page, 'CalendarModals-month');
  await choose(page, '31 de Agosto 2026');
  await expect(page.getByText('31/08/2026')).toBeVisible();

  await tap(page, 'Mes');
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName('31 de Agosto 2026');
  // From a month of six weeks to one of five, the arrow stays under the finger.
  const next = page.getByRole('button', { name: 'Ir al mes siguiente' });
  const place = await next.boundingBox();
  await next.tap();
  await expect(page.getByText('Septiembre 2026')).toBeVisible();
  expect(await next.boundingBox()).toEqual(place);
  await page.touchscreen.tap(10, 10);
  await expect(page.getByTestId('datepicker')).toBeHidden();
  await tap(page, 'Mes');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('datepicker')).toBeHidden();

  await tap(page, 'Ruedas');
  await swipe(wheel(page, 'Mes'), { y: 95 });
  await expect(page.getByText('30 jun, 2026')).toBeVisible();
  await picture(page, 'CalendarModals-wheels');
  await swipe(wheel(page, 'Mes'), { y: -95 });
  await expect(page.getByText('30 ago, 2026')).toBeVisible();
  await expect(wheel(page, 'Día')).toHaveAttribute('aria-valuetext', '30');
  await tap(page, 'Aceptar');
  await expect(page.getByText('30/08/2026')).toBeVisible();
});

test('a period is shaded from today to the chosen day', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Calendars');
  await picture(page, 'Calendars');
  const surface = (day: number) =>
    page
      .getByRole('radio', { name: `${day} de Agosto 2026` })
      .last()
      .locator('..');
  const [shaded, plain] = ['rgb(204, 232, 255)', 'rgb(255, 255, 255)'];
  for (const [day, color] of [
    [14, plain],
    [16, shaded],
    [19, plain],
    [23, shaded],
    [25, plain],
  ] as const) {
    await expect(surface(day)).toHaveCSS('background-color', color);
  }
});
