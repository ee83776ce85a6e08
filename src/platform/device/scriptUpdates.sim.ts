/** Tests run the scripts they have. */
export const checkScriptUpdate = async (): Promise<'off' | 'none' | 'ready' | 'failed'> => 'off';
