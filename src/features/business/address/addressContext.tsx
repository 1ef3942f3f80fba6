/*
 * Holds what is known of an address change while its steps come and go below one provider, and
 * checks the coverage of the chosen place. Values and setters travel in two contexts. Setting the
 * markers runs the effect, which asks about the postal code of the first one; the answer then
 * confirms those markers, raises the coverage warning, or, when asking fails, clears the choice
 * and reports the error.
 */
import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import type { AddressMarker } from '@/domain/location';
import type { AddressDTO } from '@/domain/session/account';
import { MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as Route } from '@/navigation/routes';
import { useHandleGlobalError } from '@/state/errorBus';
import { provided } from '@/state/holders/provided';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useVerifyCoverage } from '@/state/session';

interface Values {
  /** The one place that was chosen. */
  markers?: AddressMarker[];
  newestMarkers(): AddressMarker[] | undefined;
  isCoverageWarningShown: boolean;
  /** The postal code of these very markers has been answered as covered. */
  isValidAddress: boolean;
  isCheckingCoverage: boolean;
  /** What is to be sent. */
  newAddress?: AddressDTO;
}

interface Setters {
  setMarkers(markers?: AddressMarker[]): void;
  setIsCoverageWarningShown(isShown: boolean): void;
  setNewAddress(address?: AddressDTO): void;
}

const MyBusinessInformationEditAddressContext = createContext<Values | undefined>(undefined);
const MyBusinessInformationEditAddressUpdaterContext = createContext<Setters | undefined>(undefined);

interface ProviderProps {
  children: ReactNode;
  initialValues?: Pick<Values, 'markers' | 'newAddress'>;
}

export function MyBusinessInformationEditAddressContextProvider({ children, initialValues }: ProviderProps) {
  const { verifyCoverage, isLoading } = useVerifyCoverage();
  const { handleGlobalError } = useHandleGlobalError();
  const [markers, setMarkers, newestMarkers] = useFreshState(initialValues?.markers);
  const [newAddress, setNewAddress] = useState(initialValues?.newAddress);
  const [isCoverageWarningShown, setIsCoverageWarningShown] = useState(false);
  // The very array that was answered as covered. It needs no clearing on a new choice, since it is
  // compared by identity.
  const [coveredMarkers, setCoveredMarkers] = useState<AddressMarker[]>();
  // Kept from the first drawing, so the updater context has the same value each time and a
  // component that only sets is not drawn again by it.
  const [setters] = useState({ setMarkers, setIsCoverageWarningShown, setNewAddress });

  useEffect(() => {
    if (!markers?.[0]) return undefined;
    let isCurrent = true;
    const { zipCode } = markers[0].address;
    // A marker without a postal code counts as not covered, without asking.
    const coverage = zipCode ? verifyCoverage(zipCode) : Promise.resolve(false);
    coverage.then(
      (isCovered) => {
        if (!isCovered) setIsCoverageWarningShown(true);
        else if (isCurrent) setCoveredMarkers(markers);
      },
      (error: unknown) => {
        // A late failure of an earlier choice must not wipe out the one that replaced it.
        if (!isCurrent) return;
        // To be chosen again, which asks again.
        setMarkers(undefined);
        handleGlobalError({ error, screen: Route.INPUT_SOURCE });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [markers, setMarkers, verifyCoverage, handleGlobalError]);

  // Both start as undefined, which would pass as equal without the first test. A new array with
  // the same place in it is not valid until its own answer has come.
  const isValidAddress = markers !== undefined && markers === coveredMarkers;
  const isCheckingCoverage = markers !== undefined && isLoading;
  return (
    <MyBusinessInformationEditAddressContext
      value={{ markers, newestMarkers, isCoverageWarningShown, isValidAddress, isCheckingCoverage, newAddress }}
    >
      <MyBusinessInformationEditAddressUpdaterContext value={setters}>
        {children}
      </MyBusinessInformationEditAddressUpdaterContext>
    </MyBusinessInformationEditAddressContext>
  );
}

const OUTSIDE = 'has to be used within a MyBusinessInformationEditAddressContextProvider';

export const useMyBusinessInformationEditAddressContext = () =>
  provided(
    useContext(MyBusinessInformationEditAddressContext),
    `useMyBusinessInformationEditAddressContext ${OUTSIDE}`,
  );

export const useMyBusinessInformationEditAddressUpdaterContext = () =>
  provided(
    useContext(MyBusinessInformationEditAddressUpdaterContext),
    `useMyBusinessInformationEditAddressUpdaterContext ${OUTSIDE}`,
  );
