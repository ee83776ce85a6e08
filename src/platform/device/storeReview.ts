import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the store ask for a review. `false`: it cannot here; whether it really asks, it tells nobody. */
export const askForReview = async (): Promise<boolean> => {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
};
