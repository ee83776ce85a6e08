/**
 * Counts the requests for a review and reports each as made.
 */
export const reviews = { asked: 0 };

export const askForReview = async (): Promise<boolean> => {
  reviews.asked += 1;
  return true;
};
