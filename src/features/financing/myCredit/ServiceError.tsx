import { View } from 'react-native';
import { resultPictures } from '@/assets/financing/pictures';
import { Button } from '@/components/buttons/Button';
import { FinancesResponseLayout } from '@/components/financing/FinancesResponseLayout';
import { ServiceStatusDump, styles } from '@/components/financing/ServiceStatusDump';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';
import { useHiddenHeader } from '../shared/useHiddenHeader';

/** The credit could not be read. */
export function ServiceError({ btnAction }: { btnAction: () => void }) {
  const { WeAreSorry, serviceNotAvailable, goBack } = useTranslation().t.serviceNotAvailable;
  useHiddenHeader();
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[600]);
  return (
    <FinancesResponseLayout variant="TOLVEK_ONLY">
      <ServiceStatusDump source={resultPictures.REFUSED} title={WeAreSorry} subTitle={serviceNotAvailable}>
        <View style={{ height: gridUnits(8) }} />
        <Button.Primary title={goBack} onPress={btnAction} style={styles.bottomButton} />
      </ServiceStatusDump>
    </FinancesResponseLayout>
  );
}
