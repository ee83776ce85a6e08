let count = 0;

/**
 * A number that moves when something that changes the server's records goes out, and again when its outcome is known.
 * What was asked at another count is out of date.
 */
export const sentCount = () => count;

/** Moves the count around such a request. */
export async function counted<Result>(request: () => Promise<Result>): Promise<Result> {
  count += 1;
  try {
    return await request();
  } finally {
    count += 1;
  }
}
