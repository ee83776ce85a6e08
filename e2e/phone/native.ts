export type Done = (...answer: unknown[]) => void;
export type Module = InstanceType<typeof globalThis.expo.NativeModule>;

/** A native module that tells its listeners things, and has these functions, each with its answer. */
export const native = (answers: Record<string, unknown> = {}): Module =>
  Object.assign(new globalThis.expo.NativeModule(), {
    removeListeners() {},
    ...Object.fromEntries(
      Object.entries(answers).map(([name, answer]) => [
        name,
        typeof answer === 'function' ? answer : async () => answer,
      ]),
    ),
  });
/** One that also has values from the start. */
export const constants = (values: object, answers = {}) => native({ getConstants: () => values, ...answers });
export const allowed = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
