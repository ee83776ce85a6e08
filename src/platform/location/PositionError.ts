/** 1: not allowed, 2: the phone has no position (location switched off, no signal), 3: too slow. */
export class PositionError extends Error {
  constructor(readonly code: 1 | 2 | 3) {
    super(['not allowed', 'no position', 'too slow'][code - 1]);
    this.name = 'PositionError';
  }
}
