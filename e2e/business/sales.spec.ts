import { expect, type Page } from '@playwright/test';
import { salesOf } from '../../local-backend/sales';
import type { Backend } from '../../local-backend/startBackend';
import {
  answerAlert,
  button,
  choose,
  ELENA,
  goBack,
  goHome,
  hold,
  isAtHome,
  leaveAndComeBack,
  lose,
  openFromMenu,
  picture,
  pressBackKey,
  queries,
  radio,
  reads,
  readsOfLostConnection,
  recorded,
  sent,
  shows,
  tap,
  test,
  words,
} from '../walk';

const NOW = new Date('2025-06-18T17:00:00-06:00');

async function startAt(page: Page, backend: Backend, phoneNumber?: string) {
  backend.world.now = () => NOW;
  await page.clock.install({ time: NOW });
  await goHome(page, backend, phoneNumber);
}

const rows = (page: Page) => button(page, /Comisión/);

const scrollUntil = (page: Page, check: () => Promise<void>) =>
  expect(async () => {
    await rows(page).last().scrollIntoViewIfNeeded();
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 2000);
    await check();
  }).toPass();

test("today's sales, a range of several pages and its report, over a connection that drops", async ({
  page,
  backend,
}) => {
  await startAt(page, backend);
  await lose(page, '/rosa/transactions', { times: 2 });
  await openFromMenu(page, 'Mis cobros');
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(button(page, 'Hoy')).toBeVisible();
  await expect(words(page, 'Sin cobros registrados')).toHaveCount(0);
  await picture(page, 'business-sales-failed');
  await tap(page, 'Reintentar');
  await shows(page, '18 de Junio 2025');
  await picture(page, 'business-sales');

  // The new range is still loading when the second picker is due.
  await tap(page, 'Hoy');
  await expect(radio(page, '19 de Junio 2025')).toBeDisabled();
  await picture(page, 'business-sales-picker');
  const release = await hold(page, '/rosa/transactions');
  await choose(page, '12 de Junio 2025');
  await page.clock.runFor(600);
  await release();
  await expect(radio(page, '11 de Junio 2025')).toBeDisabled();
  await choose(page, '17 de Junio 2025');
  await expect(button(page, '12 jun 2025 - 17 jun 2025')).toBeVisible();
  await expect(rows(page)).toHaveCount(10);

  await lose(page, '/rosa/transactions', { times: 2 });
  await scrollUntil(page, () => expect(words(page, 'Error en la conexión a Internet.')).toBeVisible({ timeout: 500 }));
  await readsOfLostConnection(page);
  await expect(rows(page)).toHaveCount(10);
  await tap(page, 'Reintentar');
  await scrollUntil(page, () => expect(rows(page)).toHaveCount(24, { timeout: 500 }));
  await expect(page.getByRole('heading', { name: /de Junio 2025/ })).toHaveCount(6);
  const range = { startDate: '2025-06-12T06:00:00.000Z', endDate: '2025-06-18T05:59:59.999Z', numberOfItems: '10' };
  expect(queries(backend, /\/transactions$/).slice(-3)).toEqual(
    ['0', '10', '20'].map((offset) => ({ ...range, offset })),
  );

  const files: string[] = [];
  page.on('download', (file) => files.push(file.suggestedFilename()));
  await lose(page, 'transactions_download');
  await tap(page, 'Descargar reporte');
  await answerAlert(page, 'Error en la descarga del reporte de transacciones.');
  await expect(words(page, 'Reporte descargado')).toHaveCount(0);
  await tap(page, 'Descargar reporte');
  await reads(page, 'Reporte descargado');
  await picture(page, 'business-sales-report');
  await expect.poll(() => files).toEqual(['misCobros_jueves, 12 de junio de 2025-martes, 17 de junio de 2025.xlsx']);
  expect(await recorded(page, 'tpv_report_downloaded')).toHaveLength(2);
  expect(await recorded(page, 'tpv_download_report_success')).toHaveLength(1);
  await tap(page, 'Continuar');
  await expect(words(page, 'Reporte descargado')).toHaveCount(0);

  // No range ends before it starts.
  await tap(page, '12 jun 2025 - 17 jun 2025');
  await choose(page, '18 de Junio 2025');
  await expect(radio(page, '17 de Junio 2025')).toBeDisabled();
  await pressBackKey(page);
  await expect(button(page, 'Hoy')).toBeVisible();
});

test('a day without sales, after the application has run overnight', async ({ page, backend }) => {
  await startAt(page, backend, ELENA);
  await openFromMenu(page, 'Mis cobros');
  await reads(page, '18 de Junio 2025');
  await page.clock.setSystemTime(new Date('2025-06-19T00:10:00-06:00'));
  await leaveAndComeBack(page);
  await shows(page, 'Sin cobros registrados');
  await reads(page, '19 de Junio 2025');
  await expect(button(page, 'Hoy')).toBeVisible();
  await expect(words(page, '-')).toHaveCount(2);
  await expect(button(page, 'Descargar reporte')).toBeDisabled();
  await picture(page, 'business-sales-empty');
});

test('a card sale, a cash sale, a cancelled and a rejected one, and a receipt sent again', async ({
  page,
  backend,
}) => {
  const sales = salesOf(Object.assign(backend.world, { now: () => NOW }), 'rosa').sales;
  Object.assign(sales[3]!, { status: 'CANCELLED' });
  Object.assign(sales[4]!, { status: 'REJECTED' });
  await startAt(page, backend);
  await openFromMenu(page, 'Mis cobros');
  const look = async (index: number, name: string, texts: (string | RegExp)[]) => {
    await rows(page).nth(index).tap();
    for (const text of texts) await reads(page, text);
    await picture(page, `business-sale-${name}`);
  };

  await look(1, 'cash', ['Efectivo', 'Transacción exitosa']);
  await expect(words(page, /^\*{4}/)).toHaveCount(0);
  await goBack(page);
  await look(3, 'cancelled', ['Transacción rechazada', 'ID de autorización', '**** **** **** ****', '$ 0.00']);
  await expect(button(page, 'Reenviar comprobante')).toBeDisabled();
  await goBack(page);
  await look(4, 'rejected', ['Transacción rechazada', 'Identificador', '**** **** ****', 'Tarjeta']);
  await goBack(page);

  await lose(page, sales[0]!.transactionId, { times: 2 });
  await rows(page).first().tap();
  await tap(page, 'Reintentar');
  for (const text of [
    'Pago con tarjeta',
    '**** **** **** 1438',
    'Débito Banco Nogal',
    /^(4700|15330)$/,
    '$ -0.84',
    '$ 19.16',
  ])
    await reads(page, text);
  await picture(page, 'business-sale-card');
  expect((await recorded(page, 'transaction_detail')).at(-1)!.args).toContainEqual({
    title: 'Venta de Productos',
    transactionId: sales[0]!.transactionId,
    paymentMethod: 'CARD',
    total: 20,
  });
  await tap(page, 'Reenviar comprobante');
  await page.getByRole('textbox').first().fill('8199990000');
  await tap(page, 'Enviar');
  await tap(page, 'Terminar');
  await isAtHome(page);
  expect(sent(backend, '/receipts')).toEqual([expect.stringContaining(sales[0]!.transactionId)]);
});
