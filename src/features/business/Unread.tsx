import type { ComponentProps } from 'react';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { ScrollingPage } from './ScrollingPage';

/** A page whose data are still on their way, or could not be read. */
export const Unread = (failure: ComponentProps<typeof ReadFailure>) => (
  <ScrollingPage>{failure.error ? <ReadFailure {...failure} /> : <Loader />}</ScrollingPage>
);
