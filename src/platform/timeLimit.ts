/** The outcome of `work`, or a rejection when it takes longer than `ms`. */
export function timeLimit<T>(work: Promise<T>, ms: number, what: string): Promise<T> {
  return new Promise((resolve, reject) => {
    const end = () => reject(new Error(`${what}: no answer in ${ms} ms`));
    // In two halves: after a phone's sleep the time is over before its answer is heard.
    let timer = setTimeout(() => {
      timer = setTimeout(end, ms / 2);
    }, ms / 2);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
