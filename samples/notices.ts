import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { NewReleasesBanner, PromotionalBanner } from '../src/domain/marketplace/catalogue';
import type { PublicHoliday } from '../src/ports/repositories/PublicHolidaysRepository';
import { sampleId } from './ids';
import { inlinePicture, pictureAddress } from './drawings';
import { CountryType } from './regions';

const promotions: (Parameters<typeof pictureAddress<'banner'>>[1] & { leadsTo?: string })[] = [
  { title: 'Ofertas de la semana', text: 'Hasta 20 % menos', shows: 'offer', leadsTo: 'promotions' },
  { title: 'Llegó el calor', text: 'Refrescos y aguas', shows: 'DRINKS', leadsTo: 'category/602' },
  { title: 'Todo para limpiar', text: 'Surte tu anaquel', shows: 'HOME_CARE', leadsTo: 'category/604' },
  { title: 'Entrega gratis', text: 'Desde 500 pesos', shows: 'delivery' },
  { title: 'Tu botiquín', text: 'Lo que más te piden', shows: 'PHARMACY' },
  { title: 'Para las mascotas', text: 'Perros y gatos', shows: 'PETS' },
  { title: 'Cuidado personal', text: 'De la cabeza a los pies', shows: 'PERSONAL_CARE' },
  { title: 'Fin de semana', text: 'Llena tu refrigerador', shows: 'ALCOHOLIC_DRINKS' },
];

export const getPromotionalBannersFixture = (): PromotionalBanner[] =>
  promotions.map((words, position) => ({
    signedUrl: inlinePicture('banner', words),
    name: `Banner de prueba 00${position + 1}`,
    position,
    redirectUrl: null,
  }));

/** The same in a marketplace where some have a place to lead to. */
export const samplePromotionalBanners = (): PromotionalBanner[] =>
  getPromotionalBannersFixture().map((banner) => {
    const { leadsTo, ...words } = promotions[banner.position]!;
    return {
      ...banner,
      name: words.title,
      signedUrl: pictureAddress('banner', words),
      redirectUrl: leadsTo ? `tolvekmxapp://${leadsTo}` : null,
    };
  });

export const sampleNewReleasesBanner = (): NewReleasesBanner => {
  const words = { text: 'Conoce lo que acaba de llegar', shows: 'novelty', height: '120' } as const;
  return {
    showNewReleasesBanner: true,
    images: {
      homeBanner: pictureAddress('banner', { title: 'Novedades', ...words }),
      productsListBanner: pictureAddress('banner', { title: 'Lo más nuevo', ...words }),
    },
  };
};

/** Long past, and not in the order of their dates. */
export const getPublicHolidaysFixture = (): PublicHoliday[] =>
  [
    { date: '2022-06-05', festivityName: 'Día del voto' },
    { date: '2022-06-06', festivityName: 'Día de la Luna' },
    { date: '2022-06-16', festivityName: 'Día del sol' },
    { date: '2022-06-15', festivityName: 'Día de la paz' },
  ].map((holiday, index) => ({ id: sampleId(8, index + 1), ...holiday, country: CountryType.MX }));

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
