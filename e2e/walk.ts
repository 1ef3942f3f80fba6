/** The verbs that all walk-throughs share. What only one subject needs stands in its folder's verbs.ts. */
export * from './verbs/going';
export * from './verbs/outside';
export * from './verbs/pictures';
export * from './verbs/requests';
export * from './verbs/seeing';
export * from './verbs/shops';
export * from './verbs/swipe';
export * from './verbs/test';
export * from './verbs/touching';
