/*
 * Nests one pending stack inside another, under its single route.
 */
import { pendingStack } from '@/components/pendingStack';

export const MyCreditNavigator = pendingStack('HOME', ['PROPAGA'], {
  PROPAGA: pendingStack('HOME', ['HOME', 'WEBVIEW']),
});
