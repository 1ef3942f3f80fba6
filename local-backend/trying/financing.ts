import type { Subject } from './Subject';

export const financing: Subject = { title: 'Financing' };
