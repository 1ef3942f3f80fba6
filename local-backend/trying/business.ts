import type { Subject } from './Subject';

export const business: Subject = { title: 'Business and account' };
