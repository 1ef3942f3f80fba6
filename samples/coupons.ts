import { addDays } from 'date-fns';
import type { Coupon } from '../src/domain/marketplace/Coupon';
import { sampleId } from './ids';
import { brandNames } from './shelves';

type Offer = Pick<Coupon, 'couponMask' | 'couponDescription' | 'couponType' | 'discountAmount'> &
  Partial<Pick<Coupon, 'maxDiscount' | 'rules' | 'isActive' | 'isListable'>> & { lastsDays?: number };

/** Amounts in whole cents. */
const offers: Offer[] = [
  {
    couponMask: 'SURTE10',
    couponDescription: '10 % en tu pedido',
    couponType: 'PERCENTAGE',
    discountAmount: 10,
    maxDiscount: 15000,
    rules: [{ type: 'MINIMUM_PRICE', value: 50000 }],
  },
  {
    couponMask: 'MENOS50',
    couponDescription: '50 pesos menos',
    couponType: 'FIXED',
    discountAmount: 5000,
    rules: [
      { type: 'MINIMUM_PRICE', value: 80000 },
      { type: 'PAYMENT_TYPE', value: 'CASH' },
      { type: 'USAGE_COUNT', value: 3 },
    ],
  },
  {
    couponMask: 'BIENVENIDA',
    couponDescription: '15 % en tu primer pedido',
    couponType: 'PERCENTAGE',
    discountAmount: 15,
    maxDiscount: 20000,
    rules: [{ type: 'FIRST_PURCHASE', value: true }],
  },
  {
    couponMask: 'SINTABACO',
    couponDescription: '8 % sin tabaco',
    couponType: 'PERCENTAGE',
    discountAmount: 8,
    rules: [{ type: 'EXCLUDED_BRAND', value: brandNames.CIGARETTES }],
  },
  {
    couponMask: 'MUCHASPIEZAS',
    couponDescription: '5 % por volumen',
    couponType: 'PERCENTAGE',
    discountAmount: 5,
    rules: [
      { type: 'MINIMUM_AMOUNT_OF_PRODUCTS', value: 60 },
      { type: 'GLOBAL_USE', value: 1000 },
    ],
  },
  {
    couponMask: 'CONTARJETA',
    couponDescription: '12 % con tarjeta',
    couponType: 'PERCENTAGE',
    discountAmount: 12,
    rules: [{ type: 'PAYMENT_TYPE', value: 'CARD' }],
  },
  // The next ones must be typed.
  {
    couponMask: 'SECRETO20',
    couponDescription: '20 pesos menos',
    couponType: 'FIXED',
    discountAmount: 2000,
    isListable: false,
  },
  {
    couponMask: 'VERANO',
    couponDescription: 'Terminó en verano',
    couponType: 'PERCENTAGE',
    discountAmount: 20,
    isListable: false,
    lastsDays: -10,
  },
  {
    couponMask: 'AGOTADO',
    couponDescription: 'Ya no hay más',
    couponType: 'FIXED',
    discountAmount: 10000,
    isListable: false,
    rules: [{ type: 'GLOBAL_USE', value: 0 }],
  },
];

export const sampleCoupons = (now: Date): Coupon[] =>
  offers.map(({ lastsDays = 45, ...offer }, index) => {
    const startDate = addDays(now, -60).getTime();
    return {
      couponId: sampleId(4, index + 1),
      isActive: true,
      isListable: true,
      rules: [],
      startDate,
      endDate: addDays(now, lastsDays).getTime(),
      createdAt: startDate,
      updatedAt: startDate,
      hash: '',
      ...offer,
    };
  });
