import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { emptyBoxPNG } from '@/assets/marketplace/pictures';
import { getPlatform } from '@/platform/getPlatform';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

/** Stands below a search field that has no results to show. */
export function SearchPanel({ title, subTitle, children }: { title: string; subTitle: string; children?: ReactNode }) {
  return (
    <KeyboardAvoidingView
      behavior={getPlatform().isIOS ? 'padding' : undefined}
      keyboardVerticalOffset={114}
      style={styles.container}
    >
      <Picture source={emptyBoxPNG} style={[styles.image, styles.belowImage]} />
      <TypographyLegacy.H1 role="heading" size={FontSize.XL_S} alignment={FontAlignment.CENTER}>
        {title}
      </TypographyLegacy.H1>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER} style={styles.line}>
        {subTitle}
      </TypographyLegacy.Paragraph>
      {children}
    </KeyboardAvoidingView>
  );
}

export function NoResultsInSearch({ hideNotification = false }: { hideNotification?: boolean }) {
  const { t } = useTranslation();
  return (
    <SearchPanel title={t.chooseBiller.noResults} subTitle={t.chooseBiller.noResultsSubTitle}>
      {!hideNotification && (
        <View style={styles.notify}>
          <TypographyLegacy.Caption color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
            {t.chooseBiller.isAFrequentCompany}
          </TypographyLegacy.Caption>
          {/* No service takes such a notice. */}
          <Button.Secondary small title={t.common.notifyTolvek} />
        </View>
      )}
    </SearchPanel>
  );
}

export const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: gridUnits(2) },
  image: { width: 116, height: 106 },
  belowImage: { marginBottom: 32.24 },
  line: { marginTop: gridUnits(1) },
  notify: { alignItems: 'center', gap: gridUnits(1), marginTop: gridUnits(3) },
});
