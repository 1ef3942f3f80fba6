import type { StoredOrderExperienceReview } from '../src/domain/marketplace/deliveryReview';
import type { Order } from '../src/domain/marketplace/Order';
import { names } from '../src/domain/names';
import type { OrdersListPage } from '../src/ports/repositories/OrdersRepository';
import { builder } from './builder';
import { sampleId } from './ids';
import { TOMORROW, YESTERDAY } from './instants';
import { FIXTURE_SHOPKEEPER, FIXTURE_USER, ROSA } from './personas';
import { createAddressDTOFixture } from './places';
import { getProductDetailFixture } from './products';

/* The order of the component catalogue. Its lines do not add up to its prices, so the local back end has not got it. */

/** The id by which a story asks for a cancelled order. */
export const OrderId = names('CANCELLED');

const shortId = 'Y2HTY7W9';

export const getOrdersListFixture = builder<OrdersListPage>(() => ({
  limit: 0,
  skip: 0,
  orders: [
    {
      orderId: '701-4410273-3551204',
      shortId,
      state: 'COMPLETED',
      createdAt: YESTERDAY,
      deliveryDate: TOMORROW,
      imageUrl: getProductDetailFixture().images.mainImage,
      finalPrice: 10000,
    },
  ],
}));

export const getOrderFixture = builder<Order>(() => {
  const orderId = '702-9901273-3118840';
  const { latitude: _, longitude: _longitude, searchAddress: _search, ...address } = createAddressDTOFixture();
  const dates = { createdAt: YESTERDAY, updatedAt: YESTERDAY };
  const order: Omit<Order, 'withBill' | 'externalId' | 'paymentMethod'> = {
    orderId,
    salesOrderId: orderId,
    shopOwnerId: orderId,
    shortId,
    state: 'CREATED',
    stateDetails: { id: '', text: '', state: 'CREATED' },
    prices: {
      priceAfterTaxesWithoutDiscount: 0,
      finalPrice: 100000,
      priceAfterTaxes: 100000,
      priceBeforeTaxes: 99000,
      deliveryCost: 0,
      couponDiscount: 0,
      taxesBreakdown: [{ type: 'IVA', cost: 1000 }],
    },
    orderItems: [{ quantity: 2, product: getProductDetailFixture() }],
    createdAt: YESTERDAY,
    deliveryDate: TOMORROW,
    finalDeliveryDate: new Date(TOMORROW.getTime() + 10_000),
    shopOwnerInfo: {
      id: FIXTURE_SHOPKEEPER.id,
      role: 'SHOPKEEPER',
      companyId: sampleId(12, 1),
      shopId: sampleId(12, 2),
      shopName: ROSA.shop!.name,
      name: FIXTURE_USER.profile.fullName,
      address: { ...address, delegation: 'Ciudad de Mexico' },
      email: ROSA.email,
      phoneNumber: ROSA.phoneNumber,
      netsuiteId: '370820',
      netsuiteExternalId: FIXTURE_SHOPKEEPER.id,
    },
    commission: 500,
    creditTransactionInfo: {
      id: sampleId(12, 3),
      incrementalID: 0,
      status: '',
      totalAmount: 0,
      amountPaid: 0,
      interests: 0,
      iVAAmount: 0,
      totalAmountWithInterests: 0,
      isInvoiced: false,
      isRefunded: false,
      wholesalerTransactionId: sampleId(12, 4),
      wholesaler: {
        id: sampleId(12, 5),
        name: '',
        customizerOptions: { logo: '', minimumCreditLimit: 0, slug: '' },
        ...dates,
      },
      paymentDate: TOMORROW,
      paidDate: TOMORROW,
      ...dates,
    },
  };
  return order as Order;
});

const REVIEWED = 1678213282922;

export const getOrderExperienceReviewPostResponseFixture = (): StoredOrderExperienceReview => ({
  salesOrder: 'sotest124',
  scheduledOrderDate: REVIEWED,
  actualDeliveryDate: REVIEWED,
  netsuiteId: 123,
  qualification: { mainQualification: 'Buena', subQualification: 'Tiempo de entrega', timestamp: REVIEWED },
  payAttention: false,
});
