/** Whether two plain values would be sent as the same JSON. */
export const isDeepEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
