import { useEffect, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ScrollViewProps } from 'react-native';
import { brokenLink3DPng, check3DPng, clock3DPng, message3DPng } from '@/assets/illustrations/illustrations';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import { Button } from '../buttons/Button';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { Stack } from '../layout/Stack';
import { useStatusBarContext } from '../statusBar/StatusBarProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

const pictures = {
  success: check3DPng,
  error: brokenLink3DPng,
  warning: brokenLink3DPng,
  message: message3DPng,
  pending: clock3DPng,
};

export interface InfoScreenLayoutProps {
  /** Picks the illustration. */
  type?: keyof typeof pictures;
  title?: string;
  description?: string;
  buttonProps: ComponentProps<typeof Button.Primary>;
  /** In place of title and description. */
  children?: ReactNode;
  refreshControl?: ScrollViewProps['refreshControl'];
}

/** How something ended: a white card on the brand colour, its illustration half above it. */
export function InfoScreenLayout({
  type = 'success',
  title,
  description,
  buttonProps,
  children,
  refreshControl,
}: InfoScreenLayoutProps) {
  const { height } = useWindowDimensions();
  const { setColor } = useStatusBarContext();
  useEffect(() => setColor(COLORS.PRIMARY[600]), [setColor]);

  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset backgroundColor={COLORS.PRIMARY[600]}>
      {/* A long text makes the card higher than a small phone. */}
      <ScrollView
        alwaysBounceVertical={Boolean(refreshControl)}
        refreshControl={refreshControl}
        contentContainerStyle={styles.screen}
      >
        <Picture source={tolvekLogoWithName} contentFit="contain" style={styles.logo} />
        <View style={[styles.card, { minHeight: height * 0.6, marginTop: height * 0.15 }]}>
          <View style={styles.illustration}>
            <Picture source={pictures[type]} contentFit="scale-down" style={styles.picture} />
          </View>
          <View style={styles.body}>
            {children ?? (
              <Stack style={styles.texts}>
                <TypographyLegacy
                  role="heading"
                  weight={FontWeight.BOLD}
                  size={FontSize.XL}
                  color={FontColor.PRIMARY800}
                  alignment={FontAlignment.CENTER}
                >
                  {title}
                </TypographyLegacy>
                <TypographyLegacy size={FontSize.SM} color={FontColor.SURFACE600} alignment={FontAlignment.CENTER}>
                  {description}
                </TypographyLegacy>
              </Stack>
            )}
            <Button.Primary {...buttonProps} />
          </View>
        </View>
      </ScrollView>
    </SafeAreaScreen>
  );
}

/** The illustration's box, half of which stands above the card. */
const BOX = 180;

const styles = StyleSheet.create({
  screen: { padding: gridUnits(2) },
  logo: { height: gridUnits(3) },
  card: { borderRadius: gridUnits(1), backgroundColor: COLORS.WHITE },
  illustration: { position: 'absolute', zIndex: 1, top: -BOX / 2, alignSelf: 'center', width: BOX, height: BOX },
  picture: { width: '100%', height: '100%' },
  body: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    marginTop: BOX / 2,
    paddingHorizontal: gridUnits(2),
    paddingBottom: gridUnits(7),
  },
  texts: { flexGrow: 1, justifyContent: 'center', paddingBottom: gridUnits(2), paddingHorizontal: 36 },
});
