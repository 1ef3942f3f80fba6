/*
 * Gives the address steps their two layouts. `CardStep` puts a picture, a heading and extra
 * content on a card, with room for a footer below it; `SheetStep` puts free content on a sheet
 * that ends in a button. Both stand on the dark ground, and neither holds state: words, pictures
 * and actions come from the step that uses them.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import type { PictureProps } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { getPixelsHeight } from '@/components/tokens/pixels';
import { FONT_ALIGNMENT, FONT_COLOR, Typography } from '@/components/typography/Typography';
import { useTranslation } from '@/texts/TranslationProvider';
import { StackV2 } from '../shop/StackV2';
import { CardV2, DarkBlueBackgroundTemplate, MARGIN, PseudoBottomSheet } from './frames';

/* What the steps of the address change are made of. */

export const useAddressTexts = () => useTranslation().t.myBusinessInformation.editScreens.addressScreens;

interface Words {
  title: string;
  subtitle: string;
}

export const Heading = ({ title, subtitle }: Words) => (
  <StackV2 gap={8}>
    <Typography.H3 role="heading" alignment={FONT_ALIGNMENT.CENTER}>
      {title}
    </Typography.H3>
    <Typography.Caption color={FONT_COLOR.MEDIUM} alignment={FONT_ALIGNMENT.CENTER}>
      {subtitle}
    </Typography.Caption>
  </StackV2>
);

/**
 * Width and height of the picture both go through `getPixelsHeight`, so the two are scaled by the
 * same function; the default is 133 by 140.
 */
interface CardStepProps extends Words {
  picture: PictureProps['source'];
  /** Design units; the height is 140. */
  pictureWidth?: number;
  /** In the card, under its words. */
  children?: ReactNode;
  /** Under the card. */
  footer?: ReactNode;
}

/** A step that says one thing on a card. */
export const CardStep = ({ picture, pictureWidth = 133, title, subtitle, children, footer }: CardStepProps) => (
  <DarkBlueBackgroundTemplate>
    <CardV2
      embeddedImageSource={picture}
      embeddedImageDimensions={{ width: getPixelsHeight(pictureWidth), height: getPixelsHeight(140) }}
    >
      <StackV2 gap={24}>
        <Heading title={title} subtitle={subtitle} />
        {children}
      </StackV2>
    </CardV2>
    {footer}
  </DarkBlueBackgroundTemplate>
);

/** A step on a sheet, above a button that stays over the keyboard. */
export const SheetStep = ({
  children,
  button,
}: {
  /**
   * Stands next to the foot with no wrapper around it. `SheetStep` itself adds neither margin nor
   * scrolling, so the content has to bring its own.
   */
  children: ReactNode;
  /**
   * Goes to the button unchanged, so a step can use whatever `Button.Primary` takes.
   */
  button: ComponentProps<typeof Button.Primary>;
}) => (
  <DarkBlueBackgroundTemplate style={styles.edgeToEdge}>
    <PseudoBottomSheet>
      <SafeAreaScreen withoutBottomOffset={false}>
        <ViewAvoidingKeyboard>
          {children}
          <View style={styles.foot}>
            <Button.Primary {...button} />
          </View>
        </ViewAvoidingKeyboard>
      </SafeAreaScreen>
    </PseudoBottomSheet>
  </DarkBlueBackgroundTemplate>
);

/**
 * `edgeToEdge` takes away the padding of the dark ground, which would otherwise frame the sheet on
 * its sides; it works because the template puts the caller's style last. The foot sets `MARGIN`
 * again for the button.
 */
const styles = StyleSheet.create({
  edgeToEdge: { padding: 0 },
  foot: { padding: MARGIN, borderTopWidth: 1, borderTopColor: COLORS.SURFACE[400] },
});
