import type { WeekDay } from '@/domain/weekDay';

/** By the month number of a date, which counts from 0. */
export const months = [
  'Enero',
  'Febrero',
  'Marzo',
  'Abril',
  'Mayo',
  'Junio',
  'Julio',
  'Agosto',
  'Septiembre',
  'Octubre',
  'Noviembre',
  'Diciembre',
];

export const weekDays = {
  MONDAY: 'lunes',
  TUESDAY: 'martes',
  WEDNESDAY: 'miércoles',
  THURSDAY: 'jueves',
  FRIDAY: 'viernes',
  SATURDAY: 'sábado',
  SUNDAY: 'domingo',
} satisfies Record<WeekDay, string>;

export const weekDaysSimple = {
  MONDAY: 'Lu',
  TUESDAY: 'Ma',
  WEDNESDAY: 'Mi',
  THURSDAY: 'Ju',
  FRIDAY: 'Vi',
  SATURDAY: 'Sa',
  SUNDAY: 'Do',
} satisfies Record<WeekDay, string>;
