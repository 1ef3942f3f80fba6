/** How the attribution kit is started. */
export interface StartOptions {
  devKey: string;
  /** The application's number in the iOS store. */
  appId: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
}
