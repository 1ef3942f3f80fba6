import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { formatPriceMarketplace } from '../../src/domain/money';
import type { World } from '../World';
import { accountAtLender, credits } from './credits';

const page = (title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="es-MX">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <body style="font: 16px/1.5 sans-serif; margin: 24px">
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`;

const button = (what: string, words: string, cents: number) =>
  cents > 0 &&
  html`<p>
    <button name="pay" value="${what}" style="width: 100%; padding: 12px; font: inherit">
      ${words}: ${formatPriceMarketplace(cents)}
    </button>
  </p>`;

/** Propaga's own site, where a shop pays what is late or all that it owes. It opens with the newest authentication. */
export function propagaPayment(world: World) {
  const creditOf = (context: Context) => {
    const id = context.req.query('authenticationId');
    const account = id ? world.accounts.find((one) => credits(world, one).authenticationId === id) : undefined;
    return account && accountAtLender(world, account);
  };

  return new Hono().on(['GET', 'POST'], '/sign-in/validate-otp', async (context) => {
    const credit = creditOf(context);
    if (!credit) return context.html(page('El enlace ya no es válido', ''), 401);

    if (context.req.method === 'POST') {
      const { pay } = await context.req.parseBody();
      const settled = pay === 'all' ? credit.inState('EXPIRED', 'TO_PAY') : credit.inState('EXPIRED');
      for (const { id } of settled) credit.paidAt.set(id, world.now());
      return context.html(page('Recibimos tu pago', html`<p>Ya puedes volver a la aplicación.</p>`));
    }
    const { totalAmountToPayExpired, totalAmountToPayUpComing, latePaymentInterest = 0 } = credit.summary('');
    const late = totalAmountToPayExpired + latePaymentInterest;
    return context.html(
      page(
        'Paga tu crédito',
        html`<p>Página de ejemplo: aquí no se cobra nada.</p>
          <form method="post">
            ${button('late', 'Pagar lo vencido', late)} ${button('all', 'Pagar todo', late + totalAmountToPayUpComing)}
          </form>`,
      ),
    );
  });
}
