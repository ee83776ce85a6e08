/**
 * Excludes five storage domains of the app from cloud backup and from the transfer to a new phone.
 * The rules go straight into the generated project as an XML resource, while the manifest is
 * changed in its parsed form and names that resource. Both take the name from the same constant,
 * so the reference finds its file when the app is built.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

// Since Android 12 `allowBackup` no longer keeps app data out of a transfer to a new phone; these rules do.
const NAME = 'data_extraction_rules';
const domains = ['root', 'file', 'database', 'sharedpref', 'external'];
const exclusions = domains.map(domain => `    <exclude domain="${domain}" path="." />`).join('\n');
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${exclusions}
  </cloud-backup>
  <device-transfer>
${exclusions}
  </device-transfer>
</data-extraction-rules>
`;

const withRules = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${NAME}.xml`), RULES);
      return mod;
    },
  ]);

const ATTRIBUTE = 'android:dataExtractionRules';

module.exports = config =>
  withAndroidManifest(withRules(config), mod => {
    const { manifest } = mod.modResults;
    const application = manifest.application[0].$;
    // The attribute tools:replace below needs this prefix declared; a declaration that the
    // manifest already has is kept.
    manifest.$['xmlns:tools'] ??= 'http://schemas.android.com/tools';
    application[ATTRIBUTE] = `@xml/${NAME}`;
    // Libraries bring rules of their own.
    application['tools:replace'] = [application['tools:replace'], ATTRIBUTE].filter(Boolean).join(',');
    return mod;
  });
