import { asAddress } from './pictures';

/** By subcategory, the strokes of its picture on a sheet of 24 by 24. */
const strokes: Record<string, string> = {
  ELECTRICITY: 'M13 3L6 14h5l-1 7 8-12h-5z',
  GAS: 'M12 3c1 4 6 6 6 12a6 6 0 0 1-12 0c0-2 1-4 2-5l2 2c1-3 2-5 2-9z',
  GOVERNMENTAL: 'M4 9l8-5 8 5zM7 12v5M12 12v5M17 12v5M4 20h16',
  INFONAVIT: 'M3 12l9-8 9 8M6 10v10h12V10M12 20v-5',
  INTERNET_AND_TV: 'M4 8h16v12H4zM8 3l4 5 4-5',
  PHONE_POST_PAYMENT: 'M7 3h10v18H7zM11 17h2',
  TOLL: 'M8 4L4 20M16 4l4 16M12 5v2M12 11v2M12 17v2',
  WATER: 'M12 3c4 5 6 8 6 12a6 6 0 0 1-12 0c0-4 2-7 6-12z',
  AMUSEMENT_PARKS: 'M12 3a7 7 0 1 0 .1 0M12 3v7M5 10h14M8 21l4-11 4 11',
  FOOD: 'M5 3v6a3 3 0 0 0 6 0V3M8 3v18M18 21V3c-3 2-4 7-3 11h3',
  GIFT_CARD: 'M4 9h16v11H4zM4 13h16M12 9v11M12 9C4 8 9 0 12 9c3-9 8-1 0 0',
  MOVIES: 'M4 5h16v14H4zM8 5v14M16 5v14M4 12h4M16 12h4',
  MUSIC_VIDEO: 'M10 17V6l9-2v11M10 17a2.5 2.5 0 1 0 0 .1M19 15a2.5 2.5 0 1 0 0 .1',
  SOFTWARE_LICENSE: 'M12 3l7 3v6c0 4-3 7-7 9-4-2-7-5-7-9V6zM9 12l2 2 4-4',
  TRAVEL: 'M4 8h16v12H4zM9 8V5h6v3M8 8v12M16 8v12',
  VIDEO_GAMES: 'M7 7h10a5 5 0 0 1 0 10H7A5 5 0 0 1 7 7M6 12h4M8 10v4M15 13h.1M17.5 11h.1',
};

export function sampleServiceTile(subcategory: string) {
  const drawn = strokes[subcategory];
  if (!drawn) return undefined;
  return asAddress(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="-8 -8 40 40"><circle cx="12" cy="12" r="20" fill="#e6f4ff"/><path d="${drawn}" fill="none" stroke="#0277d9" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
  );
}
