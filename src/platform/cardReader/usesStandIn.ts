import { localBackendUrl } from '@/config/localBackend';
import { nativeReader } from './nativeReader';

/** Whether the local back end plays the card reader: only in a build that it has set up, and that lacks the kit. */
export const usesStandIn = () => Boolean(localBackendUrl()) && !nativeReader();
