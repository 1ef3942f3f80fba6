import { sampleId } from '../../samples/ids';
import type { Subject } from './Subject';

export const orders: Subject = {
  title: 'Orders and invoices',
  hints: [
    '8112345678 has orders in every state; the fifth is on its way on credit, and can have its delivery word sent again.',
    '8112345670 is asked to rate a delivery, and has no billing profile yet.',
  ],
  screens: [
    { name: 'Invoice of an order', path: ['BILLING'], params: { orderId: sampleId(5, 60) } },
    { name: 'Fiscal data, without an order', path: ['BILLING'] },
  ],
};
