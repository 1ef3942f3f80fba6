import { getBucketNameEnvironment } from '@/config/releaseChannel';
import { documentsFolder } from '@/platform/logger';

export const MAXIMUM_LOG_FILE_SIZE = 50 * 1024 * 1024;

/** Where the log files are kept until they have been uploaded. */
export const logFolder = () => `${documentsFolder()}/${getBucketNameEnvironment() ?? 'tolvek-logs'}/`;
