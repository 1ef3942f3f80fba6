/*
 * Collects stories, decorators and panels in module-level arrays, and composes a story with its
 * decorators when it is drawn. The group's decorators come first and the global ones last, so with
 * A and B on the group and G global, the result is G around B around A around the story.
 */
import type { ComponentType, ReactNode } from 'react';

export type Story = () => ReactNode;
export type Decorator = (story: Story) => ReactNode;

export interface Group {
  /** A heading and a name: "Common|Header". */
  title: string;
  /** Each wraps those before it. */
  decorators: Decorator[];
  stories: { name: string; story: Story }[];
}

export interface Panel {
  title: string;
  Content: ComponentType;
}

export const groups: Group[] = [];
export const panels: Panel[] = [];
const globalDecorators: Decorator[] = [];

export function storiesOf(title: string) {
  const group: Group = { title, decorators: [], stories: [] };
  // Stored before it has any stories; the chain goes on filling this same object. A repeated title
  // makes a second group, not a merged one.
  groups.push(group);
  const chain = {
    addDecorator(decorator: Decorator) {
      group.decorators.push(decorator);
      return chain;
    },
    add(name: string, story: Story) {
      group.stories.push({ name, story });
      return chain;
    },
  };
  return chain;
}

export const addDecorator = (decorator: Decorator) => void globalDecorators.push(decorator);
export const addPanel = (panel: Panel) => void panels.push(panel);
export const configure = (loadStories: () => void) => loadStories();

/** One drawing of a story: every decorator runs anew. */
export const draw = ({ decorators }: Group, story: Story) =>
  [...decorators, ...globalDecorators].reduce<Story>((inside, decorator) => () => decorator(inside), story)();
