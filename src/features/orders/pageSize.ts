/**
 * Page size that the orders list hands to its paged fetch.
 */
export const ORDERS_PER_PAGE = 10;
