import type { Subject } from './Subject';

export const billers: Subject = { title: 'Biller sales' };
