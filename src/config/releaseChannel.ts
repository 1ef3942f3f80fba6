import { names } from '@/domain/names';
import { settings } from './settings';

export const ReleaseChannel = names('PRODUCTION', 'STAGING', 'DEVELOPMENT', 'CATALOGUE');
export type ReleaseChannel = keyof typeof ReleaseChannel;

export const releaseChannelIsProduction = (channel?: string) => channel === ReleaseChannel.PRODUCTION;
export const releaseChannelIsStaging = (channel?: string) => channel === ReleaseChannel.STAGING;
export const releaseChannelIsCatalogue = (channel?: string) => channel === ReleaseChannel.CATALOGUE;

/** The build's channel, exactly as the build gives it. */
export const releaseChannel = () => settings.RELEASE_CHANNEL;

/** The setting of the build's channel, by a table of channels; nothing for a channel that has none. */
export const forChannel = (names: Partial<Record<ReleaseChannel, string>>) => {
  const name = names[releaseChannel() as ReleaseChannel];
  return name && settings[name];
};

/** Also the name of the folder that keeps the log files on the phone. */
export const getBucketNameEnvironment = () =>
  forChannel({
    DEVELOPMENT: 'S3_BUCKET_DEVELOPMENT',
    STAGING: 'S3_BUCKET_STAGING',
    PRODUCTION: 'S3_BUCKET_PRODUCTION',
  });
