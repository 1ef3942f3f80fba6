import { getBucketNameEnvironment } from '@/config/releaseChannel';
import { documentsFolder } from '@/platform/logger';

/** Where the log files are kept until they have been uploaded. */
export const logFolder = () => `${documentsFolder()}/${getBucketNameEnvironment() ?? 'tolvek-logs'}/`;
