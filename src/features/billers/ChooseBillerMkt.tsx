/*
 * Runs the shared choice of billers inside the marketplace flow, by handing it that flow's own
 * steps to payment and scanning.
 */
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { ChooseBillerContent } from './choice/ChooseBillerContent';

export function ChooseBillerMkt() {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <ChooseBillerContent
      pushToPayBiller={currentFlow.pushToPayBillerMkt}
      pushToScanBarcode={currentFlow.pushToScanBarcodeMkt}
    />
  );
}
