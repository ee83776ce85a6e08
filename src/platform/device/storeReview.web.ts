/** A web page has no store. */
export const askForReview = async (): Promise<boolean> => false;
