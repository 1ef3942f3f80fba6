import type { BillerService } from '@/domain/services/billers';
import type { ServiceSale } from '@/domain/services/sale';

/** Pesos, from the listed amount: it is not worked out again when the amount changes. */
export function gainOf({ condition, variant }: BillerService): number | undefined {
  const gain = condition?.commission?.shopkeeperCommision;
  return gain?.type === 'FIXED' ? gain.amount : ((gain?.amount ?? 0) * (variant.amount ?? 0)) / 100;
}

/** What every sale takes from its offer. */
export const saleOf = ({ biller, variant }: BillerService): ServiceSale => ({
  billerId: biller.billerId,
  variantId: variant.variantId,
  name: biller.name,
  image: biller.logo,
  referenceImage: biller.referenceImage,
  amountToPay: variant.amount,
  variantName: variant.name,
  variantLegend: variant.legend,
});

/** A sale of anything that a phone company does not sell. */
export const billOf = (offer: BillerService): ServiceSale => ({ ...saleOf(offer), gains: gainOf(offer) });
