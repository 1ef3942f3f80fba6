/*
 * Draws instructions one below the other in the order given; each title is also the list key, so
 * titles must differ, and title and description are read out together as one element.
 */
import { StyleSheet, View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';

export const Steps = ({ steps }: { steps: { title: string; description: string }[] }) => (
  <View style={styles.steps}>
    {steps.map(({ title, description }) => (
      <View key={title} accessible>
        <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD} color={FontColor.PRIMARY600}>
          {title}
        </TypographyLegacy.CaptionSmall>
        <TypographyLegacy.Caption>{description}</TypographyLegacy.Caption>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ steps: { gap: gridUnits(2) } });
