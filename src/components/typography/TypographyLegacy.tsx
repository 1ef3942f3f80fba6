import type { ComponentType } from 'react';
import { Text, type TextProps } from 'react-native';
import {
  alignments,
  families,
  sizes,
  textColors,
  variantNames,
  variants,
  type Alignment,
  type SizeName,
  type TextColorName,
  type VariantName,
  type WeightName,
} from './scale';

const numbered = <N extends string>(all: N[]) =>
  Object.freeze(Object.fromEntries(all.map((name, index) => [name, index]))) as { readonly [K in N]: number };

export const FontSize = Object.fromEntries(Object.entries(sizes).map(([name, { points }]) => [name, points])) as {
  readonly [K in SizeName]: (typeof sizes)[K]['points'];
};

const weightNames = Object.keys(families) as WeightName[];
const colorNames = Object.keys(textColors) as TextColorName[];

/** Numbers that stand for a weight and for a colour of the palette. */
export const FontWeight = numbered(weightNames);
export const FontColor = numbered(colorNames);
export const FontAlignment = alignments;

const lineHeights = Object.fromEntries(
  Object.values(sizes).map(({ points, lineHeight }) => [points, lineHeight]),
) as Record<number, number | undefined>;

export interface TypographyLegacyProps extends TextProps {
  /** Points, as a rule a `FontSize`. */
  size?: number;
  weight?: number;
  color?: number;
  alignment?: Alignment;
}

function Legacy({
  size = FontSize.BASE,
  weight = FontWeight.REGULAR,
  color = FontColor.DARK,
  alignment = FontAlignment.LEFT,
  allowFontScaling = false,
  style,
  ...others
}: TypographyLegacyProps) {
  return (
    <Text
      allowFontScaling={allowFontScaling}
      {...others}
      style={[
        {
          fontSize: size,
          fontFamily: families[weightNames[weight]!],
          color: textColors[colorNames[color]!],
          textAlign: alignment,
          lineHeight: lineHeights[size],
        },
        style,
      ]}
    />
  );
}

const variant = (name: VariantName) => {
  const [size, weight] = variants[name];
  const Variant = (props: TypographyLegacyProps) => (
    <Legacy size={FontSize[size]} weight={FontWeight[weight]} {...props} />
  );
  Variant.displayName = `TypographyLegacy.${name}`;
  return Variant;
};

/** Texts in fixed points, with a named variant for each use. */
export const TypographyLegacy = Object.assign(
  Legacy,
  Object.fromEntries(variantNames.map((name) => [name, variant(name)])) as Record<
    VariantName,
    ComponentType<TypographyLegacyProps>
  >,
);
