import { useLeaving } from '@/state/hooks/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from '../shared/useServicesFlow';
import { ScanBarcode } from './ScanBarcode';

/** Every way out is one step back, however often the camera reads; the code is not used. */
export function ServiceAndChargesScanBarcodeScreen() {
  const { t } = useTranslation();
  const flow = useServicesFlow();
  const { leave } = useLeaving();
  const goBack = () => leave(flow.goToPreviousScreen);
  return (
    <ScanBarcode
      title={t.serviceAndChargesScanBarcodeScreen.title}
      onScanBarcode={goBack}
      onBackButtonPress={goBack}
      onEnterReferencePress={goBack}
    />
  );
}
