import { tellNatively } from './tellNatively';

/** The platform's own dialog with "OK" alone. */
export const SimpleDialog = (title: string, message: string, onOk?: () => void): Promise<void> =>
  tellNatively(title, message, [{ label: 'OK', action: onOk }]);
