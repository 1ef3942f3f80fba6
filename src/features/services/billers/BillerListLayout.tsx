import { chevronRightPrimaryPNG } from '@/assets/illustrations/illustrations';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import { useTranslation } from '@/texts/TranslationProvider';
import { ChoiceList, type ChoiceListProps } from '../shared/ChoiceList';

interface BillerListLayoutProps<Item> extends Omit<ChoiceListProps<Item>, 'title' | 'renderItem'> {
  title?: string;
  /** Paths into a record, such as "biller.name". */
  itemProperties: { name: string; variant: string; logo: string };
  onItemPress: (item: Item) => void;
}

const textAt = (record: unknown, path: string) =>
  path.split('.').reduce((value, key) => Object(value)[key], record) as string | undefined;

export function ServiceAndChargesBillerListLayout<Item>({
  title,
  itemProperties: { name, variant, logo },
  onItemPress,
  ...list
}: BillerListLayoutProps<Item>) {
  const { t } = useTranslation();
  return (
    <ChoiceList
      {...list}
      title={title ?? t.serviceAndChargesBillersScreen.selectCompany}
      renderItem={(item) => (
        <SelectableListItemImage
          title={textAt(item, name) ?? ''}
          description={textAt(item, variant)}
          source={textAt(item, logo)}
          iconImage={chevronRightPrimaryPNG}
          onPress={() => onItemPress(item)}
        />
      )}
    />
  );
}
