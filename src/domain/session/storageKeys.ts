import { names } from '../names';

/** Where the encrypted store keeps the session. */
export const StorageKey = names('ACCESS_TOKEN', 'REFRESH_TOKEN');

/** The client number of the signed-in shop; its presence tells that somebody is signed in. */
export const StorageInfUser = names('NET_SUITE_EXTERNAL_ID');
