import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

interface ServiceStatusDumpProps {
  title: string;
  subTitle: string;
  source: ImageProps['source'];
  children?: ReactNode;
}

/** Fills the card of `FinancesResponseLayout`: a picture on its top edge and a few words in its middle. */
export const ServiceStatusDump = ({ title, subTitle, source, children }: ServiceStatusDumpProps) => (
  <View style={styles.container}>
    <Picture source={source} contentFit="contain" style={styles.illustration} />
    <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER} style={styles.title}>
      {title}
    </TypographyLegacy.H2>
    <TypographyLegacy.Caption alignment={FontAlignment.CENTER} style={styles.title}>
      {subTitle}
    </TypographyLegacy.Caption>
    {children}
  </View>
);

const PICTURE = gridUnits(18);

/** The layout of every result page. */
export const styles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'center', padding: gridUnits(3), paddingTop: PICTURE / 2 + gridUnits(2) },
  illustration: { position: 'absolute', top: -PICTURE / 2, alignSelf: 'center', width: PICTURE, height: PICTURE },
  title: { marginBottom: gridUnits(1) },
  bottomButton: { position: 'absolute', bottom: gridUnits(4), alignSelf: 'center', width: '80%' },
});
