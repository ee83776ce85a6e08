const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withPodfile } = require('expo/config-plugins');

// The library calls its pod as an older one wanted it, which doesn't compile.
const LIBRARY = 'node_modules/expo-mlkit-ocr/ios/ExpoMlkitOcrModule.swift';
const OLD = 'TextRecognizer.textRecognizer()';
const NEW = 'TextRecognizer.textRecognizer(options: TextRecognizerOptions())';
const MEND = `
reader = File.join(__dir__, '../${LIBRARY}')
File.write(reader, File.read(reader).sub('${OLD}', '${NEW}'))
`;

/** Corrects the reader of ID cards when the pods are installed. */
module.exports = config =>
  withPodfile(config, mod => {
    const library = readFileSync(join(mod.modRequest.projectRoot, LIBRARY), 'utf8');
    if (![OLD, NEW].some(call => library.includes(call))) {
      throw new Error('iosTextReader: the library calls its pod differently now.');
    }
    if (!mod.modResults.contents.includes(MEND)) mod.modResults.contents += MEND;
    return mod;
  });
