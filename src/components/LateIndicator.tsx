import { ActivityIndicator } from './ActivityIndicator';
import { useLate } from './parts/useLate';

/** The loading mark for what rarely takes long. */
export const LateIndicator = ({ indicatorSize }: { indicatorSize: number }) =>
  useLate() && <ActivityIndicator indicatorSize={indicatorSize} />;
