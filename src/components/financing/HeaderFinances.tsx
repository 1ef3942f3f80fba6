import { StyleSheet, View } from 'react-native';
import type { RequestCreditType } from '@/domain/financing/vocabulary';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderButton } from '../headers/HeaderButton';
import { StatusBarStyle } from '../statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '../statusBar/useStatusBarOnFocus';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { PartnerLogos } from './PartnerLogos';

interface HeaderFinancesProps {
  onPressAction: () => void;
  canBack: boolean;
  /** PROPAGA adds that lender's logo. */
  type?: RequestCreditType;
  /** Of the bar, and of the phone's status bar. */
  color?: string;
}

/** The header of every page that speaks for a lender. */
export function HeaderFinances({ onPressAction, canBack, type, color = COLORS.PRIMARY[600] }: HeaderFinancesProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, color);
  return (
    <View style={[styles.bar, { paddingTop: top, height: top + gridUnits(7), backgroundColor: color }]}>
      <View style={styles.side}>
        {canBack && (
          <HeaderButton
            icon="arrow-narrow-left"
            label={t.common.return}
            color={COLORS.WHITE}
            onPress={() => onPressAction()}
          />
        )}
      </View>
      <PartnerLogos withPropaga={type === 'PROPAGA'} />
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  side: { width: gridUnits(6) },
});
