// Whatever develops and tests the app has settings of its own: none of a release, which may stand in the terminal or in
// a file. Imported before anything that reads them.
for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
process.env.EXPO_NO_DOTENV = '1';
