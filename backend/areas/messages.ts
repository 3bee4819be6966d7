/*
 * Lets users list, count, read and delete their own letters. Every handler starts from lettersOf,
 * which keeps other people's letters out of reach. Reading and deleting both run through `change`,
 * which checks the ids before it applies anything.
 */
import { type Api, ok, refuse } from '../api';
import { page } from '../rows';
import type { Letter } from '../seed/letters';
import type { State } from '../state';

const LETTERS = '/api/notice/station-letter/user';

const lettersOf = (state: State, userId: number) =>
  state.letters.filter((letter) => letter.userId === userId);

export function addMessages(api: Api) {
  api.get(LETTERS, ({ state, user, query }) => {
    const title = (query.title ?? '').trim();
    const found = lettersOf(state, user.userId).filter((letter) => letter.title.includes(title));
    return page(found, query, ({ userId: _, ...letter }) => letter);
  });

  api.get(`${LETTERS}/statistics`, ({ state, user }) => ({
    unRead: lettersOf(state, user.userId).filter(({ isRead }) => !isRead).length,
  }));

  /** Changes the user's own letters of the ids in the body. */
  const change = (path: string, apply: (state: State, letters: Letter[]) => void) =>
    api.put<unknown>(`${LETTERS}/${path}`, ({ state, user, body }) => {
      const ids = Array.isArray(body) ? body.map(String) : [];
      const letters = lettersOf(state, user.userId).filter(({ id }) => ids.includes(String(id)));
      // One unknown id refuses the whole request. The ids must also be distinct: 5 sent twice
      // finds one letter for two ids and is refused.
      if (!ids.length || letters.length < ids.length) return refuse('消息不存在或已删除');
      apply(state, letters);
      return ok();
    });

  change('read', (_state, letters) => {
    for (const letter of letters) letter.isRead = true;
  });
  change('delete', (state, letters) => {
    // Compares the objects themselves, which works because lettersOf hands out the stored letters,
    // not copies.
    state.letters = state.letters.filter((letter) => !letters.includes(letter));
  });
}
