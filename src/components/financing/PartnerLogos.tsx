import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { namedLogoPNG, propagaLogo } from '@/assets/logo/logo';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

/** Our logo in white, alone or beside the lender's. */
export const PartnerLogos = ({ withPropaga }: { withPropaga: boolean }) => (
  <View accessible role="img" aria-label={withPropaga ? 'Tolvek, Propaga' : 'Tolvek'} style={styles.row}>
    <Image source={namedLogoPNG} contentFit="contain" style={styles.logo} />
    {withPropaga && <View style={styles.separator} />}
    {withPropaga && <Image source={propagaLogo} contentFit="contain" style={styles.logo} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gridUnits(1.5) },
  logo: { width: 94, height: gridUnits(3) },
  separator: { width: 1, height: gridUnits(3), backgroundColor: COLORS.WHITE },
});
