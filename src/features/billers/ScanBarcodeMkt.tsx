/*
 * Runs the shared barcode scan inside the marketplace flow, with that flow's own steps to payment
 * and back.
 */
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { ScanBarcodeContent } from './scan/ScanBarcodeContent';

export function ScanBarcodeMkt() {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <ScanBarcodeContent
      pushToPayBiller={currentFlow.pushToPayBillerMkt}
      goToPreviousScreen={currentFlow.goToPreviousScreen}
    />
  );
}
