/** A plain value kept as the server sent it. */
export type Received = string | number | boolean | null;

/** An id of the server; it goes back as it came, so a number stays a number. */
export type ServerId = string | number | null;
