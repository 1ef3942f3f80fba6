import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { names } from '@/domain/names';
import { getPlatform } from '@/platform/getPlatform';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { PartnerLogos } from './PartnerLogos';

export const FINANCES_RESPONSE_LAYOUT_VARIANT = names('TOLVEK_ONLY', 'TOLVEK_PROPAGA');
export type FINANCES_RESPONSE_LAYOUT_VARIANT = keyof typeof FINANCES_RESPONSE_LAYOUT_VARIANT;

interface FinancesResponseLayoutProps {
  children?: ReactNode;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  variant?: FINANCES_RESPONSE_LAYOUT_VARIANT;
  scrollContent?: boolean;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
}

/** The frame of a result: a logo and a white card on the brand colour, with room for a picture on the card's edge. */
export function FinancesResponseLayout({
  children,
  style,
  variant = 'TOLVEK_ONLY',
  scrollContent = false,
  footer,
}: FinancesResponseLayoutProps) {
  const { height } = useWindowDimensions();
  const content = (
    <>
      <View style={[styles.band, { height: height * 0.24 }]}>
        <PartnerLogos withPropaga={variant === 'TOLVEK_PROPAGA'} />
      </View>
      <View style={[styles.card, { minHeight: height * (getPlatform().isIOS ? 0.55 : 0.6) }, style]}>{children}</View>
    </>
  );
  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} backgroundColor={COLORS.PRIMARY[600]}>
      {scrollContent ? (
        <ScrollView tabIndex={footer ? 0 : undefined} alwaysBounceVertical={false} contentContainerStyle={styles.page}>
          {content}
        </ScrollView>
      ) : (
        <View style={styles.page}>{content}</View>
      )}
      {footer}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: gridUnits(2), paddingBottom: gridUnits(2) },
  band: { paddingTop: gridUnits(2.5) },
  card: { borderRadius: gridUnits(2), backgroundColor: COLORS.WHITE },
});
