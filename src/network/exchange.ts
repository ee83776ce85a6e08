/** No answer came in time. */
export class TooLate extends Error {}

/** One HTTP exchange, its body included, that ends after `timeLimit` at the latest. */
export async function exchange(
  url: string,
  request: { method?: string; headers?: Record<string, string>; body?: string },
  timeLimit: number,
): Promise<{ status: number; text: string }> {
  const abort = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new TooLate());
      abort.abort();
    }, timeLimit);
  });
  const answer = async () => {
    const response = await fetch(url, { method: 'POST', ...request, signal: abort.signal });
    return { status: response.status, text: await response.text() };
  };
  try {
    return await Promise.race([answer(), limit]);
  } finally {
    clearTimeout(timer);
  }
}
