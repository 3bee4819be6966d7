import { decimal, sum } from 'framework/core/decimal';
import { defineModel } from './model';

/** What makes the carts of the features differ. */
interface CartRules<Line> {
  /** By which goods are the same. */
  keyOf: (line: Line) => string | number;
  /** What a piece costs. */
  priceOf: (line: Line) => unknown;
  /** What a line in the cart takes over when its goods are added again. */
  taken: readonly (keyof Line)[];
  /** What it takes over besides when the line was opened from the cart to change it. */
  changed?: readonly (keyof Line)[];
}

interface Cart<Line> {
  /** By the goods' key; listed in ascending order of whole-number keys. */
  list: Record<string, Line>;
  /** Pieces. */
  size: number;
  total: number;
}

type CartLine = { quantity: number };

const emptyCart = { list: {}, size: 0, total: 0 };

const pick = <Line>(line: Line, members: readonly (keyof Line)[]) =>
  Object.fromEntries(members.map((member) => [member, line[member]])) as Partial<Line>;

/** The goods that a picker has collected: one line for each. */
export function defineCart<Line extends CartLine>(namespace: string, rules: CartRules<Line>) {
  const count = (list: Record<string, Line>): Cart<Line> => {
    const lines = Object.values(list);
    return {
      list,
      size: sum(lines.map(({ quantity }) => quantity)).toNumber(),
      total: sum(lines.map((line) => decimal(rules.priceOf(line)).times(line.quantity))).toNumber(),
    };
  };
  const without = ({ list }: Cart<Line>, key: string) =>
    count(Object.fromEntries(Object.entries(list).filter(([held]) => held !== key)));
  const put = ({ list }: Cart<Line>, key: string, line: Line) => count({ ...list, [key]: line });

  return defineModel(namespace, emptyCart as Cart<Line>, {
    /** Adds a line or changes the one of the same goods; a quantity of 0 takes it out. */
    add(cart, { line, isChange = false }: { line: Line; isChange?: boolean }) {
      const key = String(rules.keyOf(line));
      if (!(line.quantity > 0)) return without(cart, key);
      const held = cart.list[key];
      const taken = [...rules.taken, ...((isChange && rules.changed) || [])];
      return put(cart, key, held ? { ...held, ...pick(line, taken) } : line);
    },
    /** Starts the cart with these lines. */
    fill: (_state, lines: readonly Line[]) =>
      count(Object.fromEntries(lines.map((line) => [String(rules.keyOf(line)), line]))),
  });
}

export type CartModel<Line extends CartLine> = ReturnType<typeof defineCart<Line>>;
