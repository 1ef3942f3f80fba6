type NotificationHandler = (notification: unknown) => void;

export interface CloudMessaging {
  requestPermission(): Promise<void>;
  getDeviceToken(): Promise<string>;
  registerNotificationReceivedForegroundHandler(handler: NotificationHandler): void;
  registerNotificationOpenedHandler(handler: NotificationHandler): void;
  registerInitialNotificationHandler(handler: NotificationHandler): void;
}

/** Addresses of banner pictures. */
export interface Contentful {
  getMarketplaceBanners(): Promise<string[]>;
  getPaymentSectionBanners(): Promise<string[]>;
}

export interface NetworkState {
  isConnected: boolean;
  /** The platform's word for the connection, such as wifi. */
  type: string;
}

export interface NetworkService {
  /** Returns what ends the subscription. */
  addNetworkEventListener(listener: (state: NetworkState) => void): () => void;
}

export interface UploadFileToS3 {
  /** False when the run met a file that is not the logger's. */
  upload(folderPath: string): Promise<boolean>;
  deleteFile(filePath: string): Promise<void>;
}
