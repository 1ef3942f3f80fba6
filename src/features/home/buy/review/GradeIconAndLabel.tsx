import { Pressable, StyleSheet, View } from 'react-native';
import { emojiBadPNG, emojiGoodPNG, emojiRegularPNG } from '@/assets/orders/pictures';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import type { Grade } from './grades';

const gradesToIconMapper = { bad: emojiBadPNG, regular: emojiRegularPNG, good: emojiGoodPNG };

interface GradeProps {
  grade: Grade;
  selectedGrade?: Grade;
  handlePress: (grade: Grade) => void;
}

export function GradeIconAndLabel({ grade, selectedGrade, handlePress }: GradeProps) {
  const label = useTranslation().t.orderExperienceReview.grades[grade];
  const isGradeSelected = grade === selectedGrade;
  return (
    <Pressable
      role="radio"
      aria-label={label}
      aria-checked={isGradeSelected}
      onPress={() => handlePress(grade)}
      style={styles.grade}
    >
      <View style={[styles.frame, { backgroundColor: COLORS.PRIMARY[isGradeSelected ? 500 : 100] }]}>
        <Picture source={gradesToIconMapper[grade]} testID={`${grade}-emoji-image`} style={styles.face} />
      </View>
      <TypographyLegacy.Caption color={isGradeSelected ? FontColor.PRIMARY : FontColor.DARK}>
        {label}
      </TypographyLegacy.Caption>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grade: { alignItems: 'center', gap: gridUnits(0.5) },
  frame: { padding: gridUnits(1), borderRadius: gridUnits(4) },
  face: { width: gridUnits(6), height: gridUnits(6) },
});
