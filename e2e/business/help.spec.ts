/*
 * Checks the help pages: the contact page, the channels that lead out of the app, the mail with
 * the logs and the list of questions, and in a second test the channel and revision that a staging
 * build displays. Addresses the app opens are recorded and compared as one ordered list, so the
 * order of the taps matters.
 */
import { expect } from '@playwright/test';
import {
  answerAlert,
  goHome,
  isAtHome,
  noteOpenedAddresses,
  openFromMenu,
  openScreen,
  picture,
  reads,
  recorded,
  shows,
  tap,
  test,
  words,
} from '../walk';

test('help: its channels, the mail with the logs, the questions and the contact page', async ({ page, backend }) => {
  // Set up before the app starts, so that no opened address is missed.
  const opened = await noteOpenedAddresses(page);
  await goHome(page, backend);
  await openScreen(page, ['CONTACT_TOLVEK']);
  await shows(page, 'Ayúdanos a entender tu situación');
  await picture(page, 'business-contact');
  await tap(page, 'Cerrar');
  await isAtHome(page);

  await openFromMenu(page, 'Ayuda');
  await reads(page, 'Tolvek® - Versión 1.0.0');
  await expect(words(page, 'DEVELOPMENT')).toHaveCount(0);
  await picture(page, 'business-help');
  for (const entry of [
    'WhatsApp',
    'Facebook Messenger',
    'Email',
    'Política de Privacidad',
    'Términos y Condiciones',
    'Enviar información de sistema',
  ])
    await tap(page, entry);
  // Six entries were tapped but five addresses are expected: the last entry hands its mail to
  // `mailLogFiles`, which is checked separately.
  expect(await opened()).toEqual([
    'https://wa.me/528150001234',
    backend.settings.MESSENGER_URI,
    'mailto:ayuda@tolvek.example',
    `${backend.origin}/site/aviso-de-privacidad/`,
    `${backend.origin}/site/terminos-y-condiciones/`,
  ]);
  expect((await recorded(page, 'mailLogFiles')).map(({ args }) => args)).toEqual([
    [
      {
        to: 'bitacoras@tolvek.example',
        subject: expect.stringMatching(/^Debug logs - 201001 - \d{13}$/),
        body: 'Logs',
      },
    ],
  ]);

  // From here on, opening an address throws, as when no application can take it. This has to come
  // after the comparison above, which needs the addresses to be recorded.
  await page.evaluate('window.open = () => { throw new Error("No such application"); }');
  await tap(page, 'WhatsApp');
  await answerAlert(page, /No se ha podido abrir Whatsapp/);

  await tap(page, 'Preguntas frecuentes');
  // All twelve questions start folded.
  await expect(page.getByRole('button', { name: /^¿/, expanded: false })).toHaveCount(12);
  await picture(page, 'business-faqs');
  await tap(page, '¿Cómo uso un cupón?');
  await reads(page, 'c) Toca "Aplicar".');
  await picture(page, 'business-faq-open');
  // A second tap on the same question folds its answer away again.
  await tap(page, /^¿Cómo uso un cupón/);
  await expect(words(page, 'c) Toca "Aplicar".')).toHaveCount(0);
});

test('a staging build names its channel and its revision', async ({ page, backendOf }) => {
  // Uses a backend with staging settings in place of the usual one, under which the help page
  // shows no channel name.
  const staging = await backendOf('STAGING');
  await goHome(page, staging);
  await openFromMenu(page, 'Ayuda');
  await reads(page, 'STAGING');
  await reads(page, 'local');
});
