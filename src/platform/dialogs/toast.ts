/** A short hint that goes by itself. iOS has none: see toast.android.ts. */
export const toast = (_text: string): void => {};
