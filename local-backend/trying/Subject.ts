import type { World } from '../World';

/** A screen that no screen opens. */
export interface LoneScreen {
  name: string;
  /** The route names that lead to it from the root. */
  path: string[];
  params?: object;
}

/** What a stand-in does next. */
export interface Choice {
  name: string;
  /** The words for each value. */
  options: Record<string, string>;
  chosen(world: World): string;
  choose(world: World, value: string): void;
}

/** What the page around the phone offers for one subject. */
export interface Subject {
  title: string;
  /** In plain words, what leads to which ending. */
  hints?: string[];
  choices?: Choice[];
  screens?: LoneScreen[];
}
