/* The dates of the fixed records; they do not follow the clock. */

export const YESTERDAY = new Date('2021-11-11T09:37:26.100Z');
export const TODAY = new Date('2021-11-12T09:37:26.100Z');
export const TOMORROW = new Date('2021-11-13T09:37:26.100Z');
