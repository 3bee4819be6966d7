const inOrder = (_name: string, value: unknown) => {
  if (!value || typeof value !== 'object' || Array.isArray(value)) return value;
  const record = value as Record<string, unknown>;
  return Object.fromEntries(
    Object.keys(record)
      .sort()
      .map((name) => [name, record[name]]),
  );
};

const textOf = (value: unknown) => JSON.stringify(value, inOrder);

/** Whether two plain values would arrive as the same when they are sent, in whatever order their members stand. */
export const isDeepEqual = (one: unknown, other: unknown) => textOf(one) === textOf(other);
