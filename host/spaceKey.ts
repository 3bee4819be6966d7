/** Phones have no use for it. */
export {};
