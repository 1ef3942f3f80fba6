import type { Subject } from './Subject';

export const basket: Subject = { title: 'Basket' };
