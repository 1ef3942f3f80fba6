import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { BaseLoader } from '../loading/BaseLoader';
import { gridUnits } from '../tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

export function DetailLoader() {
  const { t } = useTranslation();
  const { images, title, line, breakdown } = styles;
  return (
    <SafeAreaScreen style={styles.screen}>
      <BaseLoader
        loader={(pulse) => (
          <View role="progressbar" accessible aria-label={t.common.loading}>
            {[images, title, line, line, line, breakdown].map((block, index) => (
              <Animated.View key={index} style={[pulse, block]} />
            ))}
            <View style={styles.rounded}>
              <Animated.View style={[pulse, styles.button]} />
            </View>
          </View>
        )}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  screen: { paddingHorizontal: gridUnits(2), paddingVertical: gridUnits(3), overflow: 'hidden' },
  images: { height: gridUnits(22.5), marginBottom: gridUnits(3) },
  title: { height: gridUnits(2), width: gridUnits(12), marginBottom: gridUnits(3) },
  line: { height: gridUnits(2), marginBottom: gridUnits(1) },
  breakdown: { height: gridUnits(15.75), marginTop: gridUnits(1), marginBottom: gridUnits(3) },
  // The pulse brings corners of its own.
  rounded: { borderRadius: gridUnits(6), overflow: 'hidden' },
  button: { height: gridUnits(6) },
});
