/*
 * Builds browser objects out of the phone's state. Fields, stored texts and the clipboard are
 * copied at the call, so later changes need a new call to be seen. The cache looks into the
 * phone's files when asked, and `dispatchEvent` writes the visibility back to the phone.
 */
import type { Phone } from './phone';

const DOCUMENTS = '/documents/';

/** What stories ask a browser for, as this phone answers. The app itself doesn't know these names. */
export function browserNames(phone: Phone) {
  const { texts, files, clipboard } = phone;
  const { keyboard } = phone.app;
  // Undoes what `keys` does to a name: `/documents/a.jpg` becomes `a.jpg` in the document
  // directory.
  const fileAt = (path: string) => new files.FileSystemFile(files.documentDirectory + path.replace(DOCUMENTS, ''));
  const documents = {
    keys: async () =>
      new files.FileSystemDirectory(files.documentDirectory)
        .listAsRecords()
        .map(({ uri }) => ({ url: uri.replace(files.documentDirectory, DOCUMENTS) })),
    match: async (path: string) => (fileAt(path).exists ? { text: () => fileAt(path).text() } : undefined),
  };
  const fields = keyboard.fields().map(view => {
    const label = String(view.props.accessibilityLabel);
    return { value: keyboard.textIn(view), getAttribute: () => label, hasKeyboard: keyboard.isFor(view) };
  });
  const document = {
    cookie: '',
    visibilityState: 'visible',
    // Reads no event, whatever its name: `visibilityState` must be set before the call.
    dispatchEvent: () => {
      phone.isHidden = document.visibilityState === 'hidden';
      phone.app.tellState();
    },
    activeElement: fields.find(({ hasKeyboard }) => hasKeyboard),
    /** Fields alone, all or by their label. */
    querySelectorAll: (selector: string) => {
      // `[aria-label="PIN"]` gives `PIN`; a selector without double quotes gives undefined, which
      // lets all fields through.
      const label = /"(.*)"/.exec(selector)?.[1];
      return fields.filter(field => label === undefined || field.getAttribute() === label);
    },
  };
  return {
    document,
    Event: Object,
    localStorage: Object.fromEntries(texts),
    sessionStorage: {},
    indexedDB: { databases: () => [] },
    caches: { keys: async () => ['documents'], open: async () => documents },
    navigator: { clipboard: { readText: async () => clipboard } },
  };
}
