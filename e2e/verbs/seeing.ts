import { expect, type Locator, type Page } from '@playwright/test';

type Name = string | RegExp;

export const button = (within: Page | Locator, name: Name) => within.getByRole('button', { name, exact: true });
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** By a part of their names, which also tell what is chosen or what it costs. */
export const chooser = (page: Page, name: Name) => page.getByRole('combobox', { name });
export const radio = (page: Page, name: Name) => page.getByRole('radio', { name });

/** A string is the whole text; a pattern finds a part. */
export const words = (page: Page, text: Name) => page.getByText(text, { exact: true }).filter({ visible: true });

/** On the screen in front: a covered one stays in the page, and counts as visible while the next slides in. */
export const reads = (page: Page, text: Name) =>
  expect(words(page, text).and(page.locator(':not([inert] *)')).first()).toBeVisible();

export const shows = (page: Page, heading: string | RegExp) =>
  expect(page.getByRole('heading', { name: heading })).toBeVisible();
