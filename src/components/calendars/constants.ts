/** Cells of a month, in rows of seven days. A month that spans six weeks has one row more. */
export const DAYS_IN_CALENDAR = 35;
export const ROW_SPACING = 4;
export const COL_SPACING = 0;

/** A day in the calendar of delivery dates, and the corners of its mark. */
export const DAY_CALENDAR_SIZE = 40;
export const DAY_CALENDAR_BORDER = 100;

export const DATE_PICKER_TEST_ID = 'datepicker';
