import { COLORS, GRADIENT_TOLVEK_COLORS } from '../tokens/colors';

export const POPPINS_REGULAR = 'Poppins-Regular';
export const POPPINS_SEMI_BOLD = 'Poppins-SemiBold';
export const POPPINS_BOLD = 'Poppins-Bold';

/** Points, with the line height that belongs to each size. */
export const sizes = {
  XXXL: { points: 40, lineHeight: 48 },
  XXL: { points: 32, lineHeight: 40 },
  XL_S: { points: 28, lineHeight: 33 },
  XL: { points: 24, lineHeight: 30 },
  LG: { points: 20, lineHeight: 28 },
  BASELG: { points: 18, lineHeight: 26 },
  BASE: { points: 16, lineHeight: 24 },
  SM: { points: 14, lineHeight: 20 },
  XS: { points: 12, lineHeight: 16 },
  XXS: { points: 10, lineHeight: 16 },
} as const;
export type SizeName = keyof typeof sizes;

export const families = { REGULAR: POPPINS_REGULAR, SEMI_BOLD: POPPINS_SEMI_BOLD, BOLD: POPPINS_BOLD } as const;
export type WeightName = keyof typeof families;

export const textColors = {
  GREY: COLORS.SURFACE[600],
  DARK: COLORS.SURFACE[900],
  MEDIUM: COLORS.SURFACE[600],
  WARNING: COLORS.WARNING[400],
  LIGHT: COLORS.SURFACE[400],
  WHITE: COLORS.SURFACE[100],
  SUCCESS: COLORS.SUCCESS[500],
  DANGER: COLORS.DANGER[500],
  DANGER600: COLORS.DANGER[600],
  PRIMARY: COLORS.PRIMARY[500],
  YELLOW: COLORS.YELLOW,
  CYAN: GRADIENT_TOLVEK_COLORS[1],
  PRIMARY300: COLORS.PRIMARY[300],
  PRIMARY400: COLORS.PRIMARY[400],
  PRIMARY600: COLORS.PRIMARY[600],
  PRIMARY700: COLORS.PRIMARY[700],
  PRIMARY800: COLORS.PRIMARY[800],
  PRIMARY500: COLORS.PRIMARY[500],
  SURFACE600: COLORS.SURFACE[600],
  SURFACE700: COLORS.SURFACE[700],
  SURFACE900: COLORS.SURFACE[900],
} as const;
export type TextColorName = keyof typeof textColors;

/** What both type scales offer under the same names. */
export const variants = {
  H1Plus: ['XXXL', 'BOLD'],
  H1: ['XXL', 'BOLD'],
  H2: ['XL', 'BOLD'],
  H3: ['LG', 'SEMI_BOLD'],
  H4: ['BASELG', 'SEMI_BOLD'],
  Headline: ['BASE', 'SEMI_BOLD'],
  Paragraph: ['BASE', 'REGULAR'],
  ParagraphSemiBold: ['BASE', 'SEMI_BOLD'],
  Caption: ['SM', 'REGULAR'],
  CaptionSemiBold: ['SM', 'SEMI_BOLD'],
  CaptionSmall: ['XS', 'REGULAR'],
  CaptionSuperSmall: ['XXS', 'REGULAR'],
} as const satisfies Record<string, [SizeName, WeightName]>;
export type VariantName = keyof typeof variants;

export const variantNames = Object.keys(variants) as VariantName[];

export const alignments = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;
export type Alignment = (typeof alignments)[keyof typeof alignments];
