/*
 * Hosts the first step, in which a marker is chosen, and guards the way on to the form. The
 * route's locationInput picks the map or the search; both get the same mark and unmark functions
 * and leave their result in the address context, from which the button and the coverage notice are
 * driven.
 */
import { UndoNotification } from '@/components/notices/UndoNotification';
import {
  MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as Route,
  MY_BUSINESS_INFORMATION_EDIT_SCREENS,
} from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import {
  useMyBusinessInformationEditAddressContext,
  useMyBusinessInformationEditAddressUpdaterContext,
} from './addressContext';
import { ManualInput } from './ManualInput';
import { MapInput } from './MapInput';
import { SheetStep, useAddressTexts } from './steps';
import { useMarkerChoice } from './useMarkerChoice';

/** Where the shop is: on a map, or by a search. */
export function InputSource() {
  const { button } = useAddressTexts().form;
  const { locationInput, previousMarkers } = useParams(Route.INPUT_SOURCE);
  const { currentFlow } = useNavigation(MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS);
  const { isValidAddress, isCheckingCoverage, isCoverageWarningShown } = useMyBusinessInformationEditAddressContext();
  const { setIsCoverageWarningShown } = useMyBusinessInformationEditAddressUpdaterContext();
  // The hook is called here and not in the two inputs, so the button can wait for a lookup that
  // one of them has started.
  const { isMarking, isMarked, ...choice } = useMarkerChoice();
  return (
    <SheetStep
      button={{
        title: button.confirmLocation,
        disabled: !isValidAddress,
        // While a touched place is looked up, the pin still stands at the former one.
        isLoading: isMarking || isCheckingCoverage,
        // isMarked is asked at the moment of the press, and without a marker the form is not
        // opened.
        onPress: () => {
          if (isMarked()) currentFlow.pushToForm();
        },
      }}
    >
      <UndoNotification.Coverage
        isNotificationShown={isCoverageWarningShown}
        setIsNotificationShown={setIsCoverageWarningShown}
      />
      {locationInput === 'map' ? (
        <MapInput {...choice} previousMarkers={previousMarkers} />
      ) : (
        <ManualInput {...choice} />
      )}
    </SheetStep>
  );
}
