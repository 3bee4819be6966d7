/** A phone's lists know where they stand. */
export function tellPlace(_layout: object) {}
