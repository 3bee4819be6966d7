/** What came with a notification. Anything may stand in it, or be missing. */
export type Extra = Readonly<Record<string, unknown>>;

type Reader<Params> = (extra: Extra) => Params;

/** How the parameters of a feature's screens are read from a notification. Only those that need some must have a row. */
export type Notices<Routes> = {
  [Name in keyof Routes as undefined extends Routes[Name]
    ? never
    : object extends Routes[Name]
      ? never
      : Name]: Reader<Routes[Name]>;
} & { [Name in keyof Routes]?: Reader<NonNullable<Routes[Name]>> };

/** The notification doesn't say what its page is to show. */
export class MissingRecord extends Error {
  constructor(readonly what: string) {
    super(`no ${what}`);
  }
}

export const missing = (what: string): never => {
  throw new MissingRecord(what);
};

export const textIn = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() || undefined : undefined;

export const numberIn = (value: unknown) => {
  const number = Number(textIn(value) ?? Number.NaN);
  return Number.isFinite(number) ? number : undefined;
};

export const idIn = (value: unknown) => (typeof value === 'number' ? value : textIn(value));

const isRecord = (value: unknown): value is Extra =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records in a list. */
export const listIn = <Row>(value: unknown) => (Array.isArray(value) ? value : []).filter(isRecord) as Row[];

/**
 * A record with its plain members. Of lists and records in it only those that `parts` names are taken; they are as there, empty
 * where the notification has none.
 */
export function recordIn<Row extends object>(value: unknown, parts: Partial<Row> = {}): Row | undefined {
  if (!isRecord(value)) return undefined;
  const plain = Object.entries(value).filter(([, member]) => typeof member !== 'object' || member === null);
  const structured = Object.entries(parts).map(([name, none]) => {
    const member = value[name];
    return [name, Array.isArray(none) ? listIn(member) : isRecord(member) ? member : none];
  });
  return Object.fromEntries([...plain, ...structured]) as Row;
}
