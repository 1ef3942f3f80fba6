import { StyleSheet, useWindowDimensions, View } from 'react-native';
import EmptyResult from '@/components/loading/EmptyResult';
import SkeletonBar from '@/components/loading/SkeletonBar';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ServicePaymentItem, ServicePaymentTab } from '@/domain/services/account';
import { Section } from '@/domain/services/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { Placeholders } from '../shared/Placeholders';
import { TopTabs } from '../shared/TopTabs';
import { CategoriesGrid, getNumberOfColumns } from './CategoriesGrid';

export function TopTabLoader({ rows = 3 }: { rows?: number }) {
  const columns = getNumberOfColumns();
  const side = (useWindowDimensions().width - gridUnits(4)) / columns - gridUnits(2);
  return (
    <Placeholders bars={[[36], [16, '50%']]}>
      {Array.from({ length: rows }, (_, row) => (
        <View key={row} style={styles.squares}>
          {Array.from({ length: columns }, (_square, column) => (
            <SkeletonBar key={column} width={side} height={side} />
          ))}
        </View>
      ))}
    </Placeholders>
  );
}

interface HomeTopTabProps {
  tabs?: ServicePaymentTab[];
  isLoading?: boolean;
  onItemPress: (section: ServicePaymentTab['sections'][number], item: ServicePaymentItem) => void;
}

export function ServicesAndChargesHomeTopTab({ tabs, isLoading, onItemPress }: HomeTopTabProps) {
  const { t } = useTranslation();
  if (isLoading || !tabs) return <TopTabLoader />;
  // A kind that this version does not know leads nowhere.
  const known = tabs
    .map((tab) => ({ ...tab, sections: tab.sections.filter(({ category }) => category in Section) }))
    .filter(({ sections }) => sections.length > 0);
  if (known.length === 0) return <EmptyResult />;
  return (
    <TopTabs
      tabs={known.map(({ tabName, sections }) => ({
        name: tabName,
        title: tabName,
        page: (
          <View style={styles.page}>
            {sections.map((section) => (
              <CategoriesGrid
                key={section.category}
                title={section.title}
                items={section.content}
                onItemPress={(item) => onItemPress(section, item)}
              />
            ))}
            <TypographyLegacy.CaptionSuperSmall color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
              {t.balance.imagesInfo}
            </TypographyLegacy.CaptionSuperSmall>
          </View>
        ),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  squares: { flexDirection: 'row', justifyContent: 'space-between' },
  page: { gap: gridUnits(3), padding: gridUnits(2) },
});
