import type { Location } from '@/domain/location';

/** Empty texts and zeros when the picker returned no picture. */
export interface PickedPhoto {
  uri: string;
  width: number;
  height: number;
  fileName: string;
  /** The media type. */
  type: string;
}

export interface ImagePicker {
  /** Fails with an empty reason when the user closes it without choosing. */
  launchImageLibrary(): Promise<PickedPhoto>;
  launchCamera(): Promise<PickedPhoto>;
  requestCameraPermissions(): Promise<boolean>;
  resolveActionPhoto(answer: { assets?: Partial<PickedPhoto>[] | null }): Promise<PickedPhoto>;
}

export type KeyboardEvent = 'keyboardDidShow' | 'keyboardWillHide' | 'keyboardDidHide';

export interface Keyboard {
  dismiss(): void;
  addListener(event: KeyboardEvent, callback: () => void): { remove(): void };
}

export type LocationResult = { success: true; location: Location } | { success: false; error: unknown };
export type PermissionResult = { success: true } | { success: false; error: string };

/** None of them fails: a refusal is a result. */
export interface LocationManager {
  getCurrentPositionLocation(): Promise<LocationResult>;
  /** The error is 'blocked' where the phone could not ask: only its settings help then. */
  requestPermissions(): Promise<PermissionResult>;
  getPermissions(): Promise<PermissionResult>;
  isValidPermission(status: string): boolean;
}

export interface EmailManager {
  openMailToTolvek(): Promise<void>;
}

export interface ContactManager {
  openPhone(): Promise<void>;
  openInstagram(): Promise<void>;
  openWhatsapp(): Promise<void>;
  openFacebook(): Promise<void>;
  openMessenger(): Promise<void>;
  openPrivacyPolicy(): Promise<void>;
  openTermsConditions(): Promise<void>;
}

export interface Clock {
  /** Runs once, with the last arguments, when the calls have paused for so long. */
  debounce<A extends unknown[]>(action: (...args: A) => void, ms: number): (...args: A) => void;
  sleep(ms: number): Promise<void>;
  setImmediate(): Promise<void>;
}

export interface DateService {
  today(): Date;
  tomorrow(): Date;
  overmorrow(): Date;
  isToday(date: Date): boolean;
  isTomorrow(date: Date): boolean;
  isMonday(date: Date): boolean;
  isFriday(date: Date): boolean;
}

export interface Clipboard {
  setString(text: string): Promise<void>;
}

/** The encrypted store. */
export interface Storage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  delete(key: string): Promise<void>;
}

/** The plain store. */
export interface AsyncStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
}

export interface Random {
  uuid(): string;
}
