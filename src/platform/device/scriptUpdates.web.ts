/** A browser always loads the newest scripts with the page. */
export const checkScriptUpdate = async (): Promise<'off' | 'none' | 'ready' | 'failed'> => 'off';
