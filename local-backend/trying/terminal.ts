import type { Subject } from './Subject';

export const terminal: Subject = { title: 'Card terminal' };
