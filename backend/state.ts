import { type Person, seedUsers } from './areas/users';
import { type Letter, seedLetters } from './seed/letters';

export interface Session {
  token: string;
  userId: number;
  /** The code that calls under this login are refused with, after the same user signed in elsewhere. */
  ended?: number;
}

/** Everything the practice backend knows. Each area adds its records. */
export interface State {
  users: Person[];
  sessions: Session[];
  letters: Letter[];
  /** Tokens of the captchas that nobody has answered yet. */
  captchas: Set<string>;
  /** Replies of changes by their request id. */
  operations: Map<string, unknown>;
}

export const seed = (): State => ({
  users: seedUsers(),
  sessions: [],
  letters: seedLetters(),
  captchas: new Set(),
  operations: new Map(),
});
