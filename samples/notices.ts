import { addDays, format } from 'date-fns';
import type { NewReleasesBanner, PromotionalBanner } from '../src/domain/marketplace/catalogue';
import type { PublicHoliday } from '../src/ports/repositories/PublicHolidaysRepository';
import { sampleId } from './ids';
import { pictureAddress } from './drawings';

const promotions: (Parameters<typeof pictureAddress<'banner'>>[1] & { redirectUrl: string | null })[] = [
  {
    title: 'Ofertas de la semana',
    text: 'Hasta 20 % menos',
    category: 'SNACKS',
    redirectUrl: 'tolvekmxapp://promotions',
  },
  { title: 'Llegó el calor', text: 'Refrescos y aguas', category: 'DRINKS', redirectUrl: 'tolvekmxapp://category/602' },
  {
    title: 'Todo para limpiar',
    text: 'Surte tu anaquel',
    category: 'HOME_CARE',
    redirectUrl: 'tolvekmxapp://category/604',
  },
  { title: 'Entrega gratis', text: 'Desde 500 pesos', category: 'FOOD', redirectUrl: null },
];

export const samplePromotionalBanners = (): PromotionalBanner[] =>
  promotions.map(({ redirectUrl, ...words }, position) => ({
    signedUrl: pictureAddress('banner', words),
    name: words.title,
    position,
    redirectUrl,
  }));

export const sampleNewReleasesBanner = (): NewReleasesBanner => {
  const words = { text: 'Conoce lo que acaba de llegar', category: 'PERSONAL_CARE', height: '120' } as const;
  return {
    showNewReleasesBanner: true,
    images: {
      homeBanner: pictureAddress('banner', { title: 'Novedades', ...words }),
      productsListBanner: pictureAddress('banner', { title: 'Lo más nuevo', ...words }),
    },
  };
};

/** Mexico moves some of its holidays to a Monday. */
const mondayOf = (year: number, month: number, which: number) => {
  const first = new Date(year, month, 1);
  return addDays(first, ((8 - first.getDay()) % 7) + (which - 1) * 7);
};

export const samplePublicHolidays = (year: number): PublicHoliday[] =>
  (
    [
      [new Date(year, 0, 1), 'Año Nuevo'],
      [mondayOf(year, 1, 1), 'Día de la Constitución'],
      [mondayOf(year, 2, 3), 'Natalicio de Benito Juárez'],
      [new Date(year, 4, 1), 'Día del Trabajo'],
      [new Date(year, 8, 16), 'Día de la Independencia'],
      [mondayOf(year, 10, 3), 'Día de la Revolución'],
      [new Date(year, 11, 25), 'Navidad'],
    ] as const
  ).map(([date, festivityName], index) => ({
    id: sampleId(8, year * 10 + index),
    date: format(date, 'yyyy-MM-dd'),
    festivityName,
    country: 'MX',
  }));
