import { createContext, useContext, type ReactNode } from 'react';
import * as storeReview from '@/platform/storeReview';
import { provided } from './provided';

interface StatusReview {
  isAvailableReviewApp(): Promise<boolean>;
  requestAppReview(): void;
}

const StatusReviewContext = createContext<StatusReview | undefined>(undefined);

const review: StatusReview = {
  isAvailableReviewApp: storeReview.isAvailable,
  requestAppReview: () => void storeReview.request().catch((failure) => console.error('Store review', failure)),
};

/** The platform decides whether and how often its dialogue is shown. */
export const StatusReviewProviderApp = ({ children }: { children: ReactNode }) => (
  <StatusReviewContext value={review}>{children}</StatusReviewContext>
);

export const useStatusReviewAppContext = () =>
  provided(useContext(StatusReviewContext), 'useStatusReviewAppContext must be used within a StatusReviewAppContext');
