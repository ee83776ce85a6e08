/** How long a download may take to bring its first bytes, in milliseconds. */
export const CONNECT_TIME = 10_000;
