import { isAvailableAsync, requestReview } from 'expo-store-review';

export const isAvailable = () => isAvailableAsync();
export const request = () => requestReview();
