import { Hono } from 'hono';
import { sampleFiscalTypes } from '../../samples/invoicing';
import { signedIn } from '../signedIn';
import type { World } from '../World';

/** Payment options and fiscal types. */
export function payments(world: World) {
  const app = new Hono();

  app.get('/payments/options', (context) => {
    signedIn(context, world);
    return context.json({
      paymentOptions: [
        { name: 'APP_PAYMENT', active: false },
        { name: 'ON_DELIVERY', active: true },
        { name: 'TOLVEK_CREDIT', active: true },
      ],
    });
  });

  app.get('/payments/toggle-features', (context) => {
    signedIn(context, world);
    return context.json({
      enabledFeatures: [
        { name: 'cobrar', status: true },
        { name: 'pagar', status: true },
      ],
    });
  });

  app.get('/fiscal-types', (context) => {
    signedIn(context, world);
    return context.json(sampleFiscalTypes());
  });

  return app;
}
