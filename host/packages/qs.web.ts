/** All that superagent asks of it. */
export const stringify = (fields: Record<string, string>) => new URLSearchParams(fields).toString();
