/** A day without deliveries. */
export interface PublicHoliday {
  id: string;
  /** "2026-05-01", a local day. */
  date: string;
  festivityName: string;
  country: string;
}

export interface PublicHolidaysRepository {
  fetchPublicHolidays(): Promise<PublicHoliday[]>;
}
