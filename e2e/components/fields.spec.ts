import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { COLORS } from '../../src/components/tokens/colors';
import { openStory, picture, tap, test } from '../walk';

const labelled = (page: Page, label: string) => page.getByLabel(label, { exact: true });
const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};

for (const story of [
  'TextFields',
  'TextFieldsForms',
  'AmountFields',
  'CouponFields',
  'CodeFields',
  'Searches',
  'IconInputs',
]) {
  test(`the inputs of ${story} have a name and a size that can be read`, async ({ page, catalogue }) => {
    await openStory(page, catalogue, story);
    await expect(page.getByRole('textbox').first()).toBeVisible();
    for (const input of await page.getByRole('textbox').all()) {
      await expect(input).toHaveAttribute('aria-label', /./);
      // Below 16 a phone's browser zooms in on the field.
      expect(await input.evaluate((element) => parseFloat(getComputedStyle(element).fontSize))).toBeGreaterThan(15);
    }
  });
}

// The compiler sees to it that no other name is used.
test('every icon has a glyph in the font', async ({ page, catalogue }) => {
  const names = readFileSync('src/assets/icons/names.txt', 'utf8').trim().split('\n');
  await openStory(page, catalogue, 'Icons');
  await expect(page.getByRole('img', { name: 'x', exact: true })).toBeVisible();
  const drawn = await page.getByRole('img').evaluateAll((icons) => {
    const pen = document.createElement('canvas').getContext('2d')!;
    const drawing = (text: string, family: string) => {
      pen.reset();
      pen.font = `24px ${family}`;
      pen.fillText(text, 0, 30);
      return pen.canvas.toDataURL();
    };
    return icons
      .filter((icon) => {
        const family = getComputedStyle(icon).fontFamily;
        const nothing = [drawing('', family), drawing('\u{10fffd}', family), drawing(icon.textContent, 'serif')];
        return !nothing.includes(drawing(icon.textContent, family));
      })
      .map((icon) => icon.ariaLabel);
  });
  expect(drawn).toEqual(names);
});

test('a search is emptied by its cross, or is a button that takes no text', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'Searches');
  await page.getByRole('button', { name: 'Borrar' }).last().tap();
  await expect(labelled(page, 'Busca productos')).toHaveValue('');
  await expect(page.getByRole('button', { name: 'Borrar' })).toHaveCount(1);
  await tap(page, 'Busca una empresa (0)');
  await expect(page.getByText('Busca una empresa (1)')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Apagado' })).toBeDisabled();
});

test("a screen colours the phone's bar", async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'StatusBar');
  const theme = page.locator('meta[name="theme-color"]');
  await expect(theme).toHaveAttribute('content', COLORS.PRIMARY[500]);
  await tap(page, 'Página blanca');
  await expect(theme).toHaveAttribute('content', COLORS.SURFACE[100]);
});

test('a phone number keeps its digits and the caret while it is typed, mended, pasted and filled in', async ({
  page,
  catalogue,
}) => {
  await openStory(page, catalogue, 'TextFields');
  const phone = labelled(page, 'Teléfono');
  await phone.tap();
  await page.keyboard.type('55a1234567890');
  await expect(phone).toHaveValue('55 1234 5678');

  await press(page, ...Array(7).fill('ArrowLeft'), 'Backspace', 'Backspace');
  await expect(phone).toHaveValue('55 3456 78');
  await page.keyboard.type('98');
  await expect(phone).toHaveValue('55 9834 5678');
  await page.keyboard.type('7');
  await expect(phone).toHaveValue('55 9834 5678');

  await press(page, 'Control+a');
  await page.keyboard.insertText('+52 (81) 5000-1234');
  await expect(phone).toHaveValue('81 5000 1234');
  await picture(page, 'TextFields-focus');
});

test('an amount is what was typed, with two decimals once it is left', async ({ page, catalogue }) => {
  await openStory(page, catalogue, 'AmountFields');
  const amount = labelled(page, 'Monto');
  await amount.tap();
  await page.keyboard.type('1500.5');
  await expect(amount).toHaveValue('1,500.5');
  await press(page, 'Home', 'ArrowRight');
  await page.keyboard.type('23');
  await expect(amount).toHaveValue('123,500.5');
  await press(page, 'End', ...Array(5).fill('Backspace'));
  await expect(amount).toHaveValue('123');
  await page.keyboard.type(',5');
  await expect(amount).toHaveValue('123,5');

  await page.getByText('$').last().tap();
  await expect(amount).toHaveValue('123.50');
  await expect(labelled(page, 'Efectivo')).toBeFocused();
  await page.keyboard.type('1200');
  await picture(page, 'AmountFields-filled');
});

test('a code is typed, pasted and cleared, and can be asked for again after half a minute', async ({
  page,
  catalogue,
}) => {
  await page.clock.install();
  await openStory(page, catalogue, 'CodeFields');
  const heard = page.getByTestId('code');
  const first = page.getByLabel('first-digit').first();
  const fourth = page.getByLabel('fourth-digit');

  await expect(page.getByText(/en 00:[23]\d/)).toBeVisible();
  await first.tap();
  await page.keyboard.type('12x34');
  await expect(heard).toHaveText('1234, 0');
  await expect(fourth).toBeFocused();

  const place = await first.boundingBox();
  await tap(page, 'Rechazar código');
  await expect(first).toHaveAttribute('aria-invalid', 'true');
  expect(await first.boundingBox()).toEqual(place);
  await picture(page, 'CodeFields-error');
  await page.getByRole('button', { name: 'Borrar' }).first().tap();
  await expect(heard).toHaveText(', 0');
  await expect(first).toBeFocused();
  await expect(first).toHaveAttribute('aria-invalid', 'false');

  await page.getByLabel('second-digit').first().tap();
  await page.keyboard.insertText('98 76');
  await expect(heard).toHaveText('9876, 0');

  await page.clock.fastForward(30_000);
  await page.getByRole('link', { name: 'Volver a enviar SMS' }).tap();
  await expect(heard).toHaveText('9876, 1');
  await expect(page.getByText(/en 00:[23]\d/)).toBeVisible();
  await page.clock.fastForward(30_000);
  await page.getByRole('link', { name: 'Volver a enviar SMS' }).press('Enter');
  await expect(heard).toHaveText('9876, 2');
});
