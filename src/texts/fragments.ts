/** What a text takes in: a number as it stands, or a text that the caller has formatted. */
export type Value = string | number;

export const pieces = (count: number) => `${count} ${count === 1 ? 'pieza' : 'piezas'}`;

/** Shown in empty fields. */
export const EXAMPLE_EMAIL = 'correo@ejemplo.com';
/** Of a person, without the three characters that the tax office adds. */
export const EXAMPLE_RFC = 'PEGM850315';
export const EXAMPLE_HOMOCLAVE = 'AB1';
