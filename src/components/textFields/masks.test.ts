import { createMask } from './masks';

/** "|" stands for the caret. */
const at = (text: string) => ({ text: text.replace('|', ''), caret: text.indexOf('|') });
const seen = ({ text, caret }: { text: string; caret: number }) => `${text.slice(0, caret)}|${text.slice(caret)}`;

describe('a mask of digits', () => {
  const phone = createMask('custom', { mask: '99 9999 9999' });

  it.each([
    ['typed at the end', '553|', '55 3|'],
    ['typed faster than the field could answer', '5512345|', '55 1234 5|'],
    ['typed in the middle', '55 129|34', '55 129|3 4'],
    ['one too many at the end', '55 1234 56789|', '55 1234 5678|'],
    ['one too many in the middle', '559| 1234 5678', '55| 1234 5678'],
    ['no digit', '55 1a|', '55 1|'],
    ['deleted at the end', '55 |', '55|'],
    ['deleted in the middle', '55 1|34 5678', '55 1|345 678'],
    ['only the blank deleted: the next delete takes the digit before it', '55|1234', '55| 1234'],
    ['pasted with other signs', '(55) 1234-5678|', '55 1234 5678|'],
    ['filled in with the country code', '+52 55 1234 5678|', '55 1234 5678|'],
    ['pasted with the country code', '5255|12345678', '55| 1234 5678'],
    ['pasted with that of a mobile phone', '5215512345678|', '55 1234 5678|'],
    ['typed with the country code, which may be at its eleventh digit', '52 5512 34567|', '52 5512 34567|'],
    ['typed with that of a mobile phone, but for the last digit', '52 1551 234567|', '52 1551 234567|'],
    ['pasted with more digits than a number has', '044 55 1234 5678|', '04 4551 2345678|'],
    ['emptied', '|', '|'],
  ])('%s', (_, edit, shown) => {
    expect(seen(phone.type(at(edit), ['55 1234 5678']))).toBe(shown);
  });

  it('puts nothing after the last digit, whatever the groups', () => {
    const account = createMask('custom', { mask: '999 999 99999999999 9' });
    expect(account.finish('032180000118359719')).toBe('032 180 00011835971 9');
    expect(account.finish('032')).toBe('032');
  });
});

describe('a mask of money', () => {
  const money = createMask('money');

  it.each([
    ['1|', '1|', '1.00'],
    ['1500|', '1,500|', '1,500.00'],
    ['1,500.|', '1,500.|', '1,500.00'],
    ['1,500.5|', '1,500.5|', '1,500.50'],
    ['1,500.505|', '1,500.50|', '1,500.50'],
    ['1,500..|', '1,500.|', '1,500.00'],
    ['1.|50.00', '1.|50', '1.50'],
    ['0|5', '|5', '5.00'],
    ['.5|', '0.5|', '0.50'],
    ['05|', '5|', '5.00'],
    ['$ 2,345.67|', '2,345.67|', '2,345.67'],
    ['1,5|00.00', '1,5|00.00', '1,500.00'],
    ['19|,500.00', '19|,500.00', '19,500.00'],
    ['1,59|00', '15,9|00', '15,900.00'],
    ['1|500', '1|,500', '1,500.00'],
    ['1,500.9|00', '1,500.9|0', '1,500.90'],
    ['|', '|', ''],
    ['a|', '|', ''],
  ])('%s shows %s and reports %s', (edit, shown, reported) => {
    const typed = money.type(at(edit));
    expect(seen(typed)).toBe(shown);
    expect(money.finish(typed.text)).toBe(reported);
  });

  /** Keys one after another, "<" deletes. */
  function press(keys: string) {
    const shown = [''];
    for (const key of keys) {
      const text = key === '<' ? shown[0]!.slice(0, -1) : shown[0] + key;
      shown.unshift(money.type({ text, caret: text.length }, shown).text);
    }
    return [shown[0], money.finish(shown[0]!)];
  }

  it.each([
    ['35,50', '35,50', '35.50'],
    [',5', '0.5', '0.50'],
    ['35,50<<<', '35', '35.00'],
    ['1,500', '1,500', '1,500.00'],
    ['1,500<', '150', '150.00'],
    ['12345<<<', '12', '12.00'],
    ['1500<<,5', '15,5', '15.50'],
    ['1500,505', '1,500.50', '1,500.50'],
    ['0,505', '0.50', '0.50'],
    ['35.5,0', '35.50', '35.50'],
    ['35,5.0', '35,50', '35.50'],
    ['35,50,', '35,50', '35.50'],
  ])('the keys %s show %s and report %s', (keys, shown, reported) => {
    expect(press(keys)).toEqual([shown, reported]);
  });

  it.each([
    ['35,50', '35.50'],
    ['$ 1,500', '1,500.00'],
    ['1234,5', '1,234.50'],
    ['1.234,50', '1,234.50'],
    ['1,500,00 MXN', '1,500.00'],
  ])('%s is pasted as %s', (text, reported) => {
    const pasted = money.type({ text, caret: text.length }, ['1,500.00']);
    expect(money.finish(pasted.text)).toBe(reported);
  });

  it('reads an amount as it stands, and keeps the unit in front', () => {
    expect(money.finish('100')).toBe('100.00');
    const withUnit = createMask('money', { unit: '$ ' });
    expect(seen(withUnit.type(at('$ 1234|')))).toBe('$ 1,234|');
    expect(seen(withUnit.type(at('$|1,234')))).toBe('$ |1,234');
    expect(withUnit.finish('$ 1,234')).toBe('$ 1,234.00');
    expect(withUnit.finish('$ ')).toBe('');
  });
});
