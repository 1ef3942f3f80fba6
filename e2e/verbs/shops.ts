/** The sample shops by their phone numbers. What is special about each stands in samples/accounts.ts. */
export const ROSA = '8112345678';
export const JULIAN = '8112345679';
export const CARMEN = '8112345680';
export const MATEO = '8112345681';
export const ELENA = '8112345682';
export const TOMAS = '8112345683';
export const PILAR = '8112345684';
export const LUCIA = '8112345671';
export const HUGO = '8112345672';
export const IRENE = '8112345673';
export const NORA = '8112345670';
export const LUPITA = '8112345686';
