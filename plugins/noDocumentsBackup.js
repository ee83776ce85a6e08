const { withAppDelegate } = require('expo/config-plugins');

// The documents folder holds the session file and papers of the borrower: iOS must not copy it into backups.
const START = 'let delegate = ReactNativeDelegate()';
const EXCLUDE = `if var documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first {
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? documents.setResourceValues(values)
    }
    `;

module.exports = config =>
  withAppDelegate(config, mod => {
    const { contents } = mod.modResults;
    if (!contents.includes(START)) throw new Error('noDocumentsBackup: the start of the iOS app looks different now.');
    if (!contents.includes(EXCLUDE)) mod.modResults.contents = contents.replace(START, EXCLUDE + START);
    return mod;
  });
