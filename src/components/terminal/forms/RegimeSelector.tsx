import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { FiscalType } from '@/domain/sales/cardMerchant';
import { MarketplaceFlowScreen } from '@/navigation/routes';
import { useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useReportFailure } from '@/state/errorBus';
import { useOnce } from '@/state/hooks/useOnce';
import { useFetchFiscalTypes } from '@/state/payments';
import { useTranslation } from '@/texts/TranslationProvider';
import { ChoiceRows } from '../../forms/ChoiceRows';
import { Dropdown } from '../../forms/FormDropdown';
import { BottomSheetHeader } from '../../headers/BottomSheetHeader';
import { ReadFailure } from '../../screens/ReadFailure';
import { FontAlignment, TypographyLegacy } from '../../typography/TypographyLegacy';

/** The tax regimes are read anew each time that it is shown. */
export function RegimeSelector({ chosen, onChoose }: { chosen?: FiscalType; onChoose: (regime?: FiscalType) => void }) {
  const texts = useTranslation().t.myTolvekTerminal;
  const { ExternalBottomSheet } = useExternalBottomSheet();
  const { mutate: fetchRegimes, data, isLoading, error } = useFetchFiscalTypes();
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  const regimes = data?.fiscalTypes ?? [];
  useOnce(fetchRegimes);
  useReportFailure(error, MarketplaceFlowScreen.REGISTER_FISCAL_DATA);

  const list = (
    <>
      <BottomSheetHeader>
        <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
          {texts.taxRegimes}
        </TypographyLegacy.Headline>
      </BottomSheetHeader>
      {error ? (
        <ReadFailure silent error={error} onRetry={fetchRegimes} />
      ) : (
        <ScrollView>
          <ChoiceRows
            rows={regimes.map(({ id, description }) => ({ value: id, text: `${id} - ${description}` }))}
            onChoose={(value) => {
              onChoose(regimes.find(({ id }) => id === value));
              sheet.current?.forceClose();
            }}
          />
        </ScrollView>
      )}
    </>
  );

  return (
    <View>
      <Dropdown
        label={texts.taxRegime}
        value={chosen && `${chosen.id} ${chosen.description}`}
        placeholder={texts.dropdownPlaceholder}
        hint={texts.selectYourRegime}
        onPress={() => sheet.current?.present()}
      />
      <ExternalBottomSheet refBottomSheet={sheet} isLoadingBodyData={isLoading} content={list} />
    </View>
  );
}
