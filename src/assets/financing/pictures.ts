import type { ProcessingFinances } from '@/domain/financing/vocabulary';
import { brokenLink3DPng, check3DPng, clock3DPng } from '../illustrations/illustrations';
import alert from './alert.svg';
import celebration from './celebration.svg';
import error from './error.svg';
import goodNews from './good-news.svg';
import loading from './loading.svg';
import requirements from './requirements.svg';
import sandClock from './sand-clock.svg';

/* For the brand's dark ground. */
export { default as buyNowPicture } from './buy-now.svg';
export { default as checkYellowPicture } from './check-yellow.svg';
export { default as offerPicture } from './offer.svg';
/** Both are 360 wide to 450 high, and leave room for a heading; the second also for an amount. */
export { default as propagaAPicture } from './propaga-a.svg';
export { default as propagaBPicture } from './propaga-b.svg';

/** Behind a list of requirements, with its measures in points. */
export const requirementsGround = { sourceBackTwo: requirements, backTwoImageHeight: 220, marginTop: 32 };

export const resultPictures = {
  APPROVED: celebration,
  INCORRECT: error,
  EXPIRED: sandClock,
  REFUSED: alert,
  GOOD_NEWS: goodNews,
  AWAIT_CONFIRMATION: clock3DPng,
  CREATING_ORDER: loading,
  GREEN_CHECK: check3DPng,
  GONE_WRONG: brokenLink3DPng,
} satisfies Record<ProcessingFinances, unknown>;
