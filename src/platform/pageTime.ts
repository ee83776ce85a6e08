/** How long a page may take to load before it counts as failed, in milliseconds. */
export const PAGE_TIME = 30_000;
