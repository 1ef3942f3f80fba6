import type { Subject } from './Subject';

export const services: Subject = { title: 'Service account' };
