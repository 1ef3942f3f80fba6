import { ReleaseChannel, releaseChannel } from './releaseChannel';
import { settings } from './settings';

/** The local back end's address, in a development build that it has set up itself. What is for trying needs it. */
export const localBackendUrl = () =>
  releaseChannel() === ReleaseChannel.DEVELOPMENT ? settings.LOCAL_BACKEND_URL : undefined;
