import type { Subject } from './Subject';

export const orders: Subject = {
  title: 'Orders and invoices',
  screens: [{ name: 'Invoice of an order', path: ['BILLING'], params: { orderId: '1' } }],
};
