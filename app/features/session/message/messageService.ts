import { agent } from 'framework/core/agent';
import { isSameId } from 'framework/core/ids';
import { bodyOf, type Page, type PageQuery, replyOf } from 'framework/core/request';

const letters = '/api/notice/station-letter/user';
const forApp = { businessTypes: ['System_APP'] };

export interface StationLetter {
  id: number | string;
  title: string;
  content: string;
  /** The kind of message, two characters as a rule. */
  businessType: string;
  createdAt: string | number;
  isRead: boolean;
  /** `photos` is the JSON text of a list of `{url}`. */
  extraInfo?: { extra?: { photos?: string } };
}

interface MessageQuery extends PageQuery {
  title?: string;
}

export const paging = (query: MessageQuery) =>
  bodyOf<Page<StationLetter> | null>(agent.get(letters).query({ ...query, ...forApp }));

/** Looks for the message among all of the user's; yields null when it isn't there. */
export async function getMessage(id: StationLetter['id']): Promise<StationLetter | null> {
  const pageSize = 100;
  let last: StationLetter | undefined;
  for (let pageNo = 1; ; pageNo += 1) {
    const rows = (await paging({ pageNo, pageSize }))?.data ?? [];
    const found = rows.find((row) => isSameId(row.id, id));
    // Some backends repeat their last page for ever.
    if (found || !rows[0] || isSameId(rows[0].id, last?.id)) return found ?? null;
    [last] = rows;
  }
}

export const getUnreadNum = async () =>
  (await bodyOf<{ unRead?: number } | null>(agent.get(`${letters}/statistics`).query(forApp)))?.unRead ?? 0;

export const setHasRead = (id: StationLetter['id']) => replyOf(agent.put(`${letters}/read`).send([id]));

export const delMsg = (id: StationLetter['id']) => replyOf(agent.put(`${letters}/delete`).send([id]));
