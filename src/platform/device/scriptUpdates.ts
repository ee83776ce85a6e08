import * as Updates from 'expo-updates';
import { timeLimit } from '../timeLimit';

const CHECK_TIME = 15_000;
const FETCH_TIME = 120_000;

/** `ready`: a newer script package is here and runs from the next start on. Only signed ones are accepted. */
export const checkScriptUpdate = async (): Promise<'off' | 'none' | 'ready' | 'failed'> => {
  if (!Updates.isEnabled) return 'off';
  try {
    const { isAvailable } = await timeLimit(Updates.checkForUpdateAsync(), CHECK_TIME, 'update check');
    if (!isAvailable) return 'none';
    const { isNew } = await timeLimit(Updates.fetchUpdateAsync(), FETCH_TIME, 'update');
    return isNew ? 'ready' : 'none';
  } catch {
    return 'failed';
  }
};
