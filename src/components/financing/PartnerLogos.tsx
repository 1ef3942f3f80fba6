import { StyleSheet, View } from 'react-native';
import { namedLogoPNG, propagaLogo } from '@/assets/logo/logo';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { Picture } from '../pictures/Picture';

/** Our logo in white, alone or beside the lender's. */
export const PartnerLogos = ({ withPropaga }: { withPropaga: boolean }) => (
  <View accessible role="img" aria-label={useTranslation().t.finances.logos(withPropaga)} style={styles.row}>
    <Picture source={namedLogoPNG} contentFit="contain" style={styles.logo} />
    {withPropaga && <View style={styles.separator} />}
    {withPropaga && <Picture source={propagaLogo} contentFit="contain" style={styles.logo} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gridUnits(1.5) },
  logo: { width: 94, height: gridUnits(3) },
  separator: { width: 1, height: gridUnits(3), backgroundColor: COLORS.WHITE },
});
