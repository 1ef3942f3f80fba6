import { mixed, string } from 'yup';
import type { finances } from '@/texts/financing';

/** The part of the text table that the forms' rules speak with. */
export interface RuleTexts {
  finances: Pick<typeof finances, 'validations'>;
}

/** Whether a value keeps the rule, and what is said when it does not. `form` holds the values of all fields. */
export type Rule<Value> = [holds: (value: Value, form: Record<string, unknown>) => boolean, message: string];

/** A field that tells the last rule that it breaks. The library's own rules run in another order, and not all. */
export const field = <Value = unknown>(...rules: Rule<Value>[]) =>
  mixed()
    .nullable()
    .test('rules', (value, { parent, createError }) => {
      const broken = rules.filter(([holds]) => !holds(value as Value, parent as Record<string, unknown>)).at(-1);
      return !broken || createError({ message: broken[1] });
    });

/** A field that is typed in; before that it counts as empty. */
export const text = (...rules: Rule<string>[]) =>
  field<string | undefined>(
    ...rules.map(([holds, message]): Rule<string | undefined> => [(value, form) => holds(value ?? '', form), message]),
  );

export const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '';

/** An empty text passes: whether it may stay empty is another rule. */
export const matches = (pattern: RegExp) => (value: string) => !value || pattern.test(value);

/** Keyboards add a blank behind a word that they complete: whoever sends the address trims it. */
export const isEmail = (value: string) => !value || string().trim().required().email().isValidSync(value);

export const isDate = (value: unknown): value is Date => value instanceof Date && !Number.isNaN(value.getTime());

export const valueOfOption = (held: unknown) => (held as { value?: unknown } | null)?.value ?? held;

/** One of a list, passed on as the option's value. */
export const choice = (message: string) => field([isFilled, message]).transform(valueOfOption);

export const asOption = <Text extends string>(name: Text) => ({ key: name, value: name });

const isInLetters = matches(/^[A-Za-zÀ-ÿ\s]+$/);

export const optionalName = ({ finances: { validations } }: RuleTexts) => text([isInLetters, validations.type]);

export const personName = ({ finances: { validations } }: RuleTexts) =>
  text(
    [matches(/[^\s*].*[^\s*]/), validations.required],
    [isInLetters, validations.type],
    [isFilled, validations.required],
  );

/** The two parts of a tax identifier, passed on in upper case. */
export function rfcFields({ finances: { validations } }: RuleTexts) {
  const part = (length: number, message: string) =>
    text(
      [(value) => value.length === length, message],
      [matches(/^[A-Z0-9]+$/), validations.type],
      [isFilled, validations.required],
    ).transform((value?: string) => value?.toUpperCase());
  return { rfc: part(10, validations.rfc), rfcPassword: part(3, validations.homoclave) };
}
