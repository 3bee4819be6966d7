import { currentStore, type StoreAccess } from 'app/features/home/currentStore';
import { currentUserId } from 'app/features/user/user';
import type { AgentResponse } from 'framework/core/agent';
import { confirmedOf, given, type Page, resultOf } from 'framework/core/request';

/** The store's book: those who bring it customers, and those who may buy. */
export const BOOK = '/api/parvenza/mobile/smartStore';

export const PAGE_SIZE = 6;

/** A clerk sees only what he looks after himself. */
export const seesAllClerks = ({ role }: Pick<StoreAccess, 'role'> = currentStore.getState()) =>
  ['shopower', 'admin'].includes(role);

/** Whose records a list of the book asks for, until a clerk is chosen. */
export const ofStore = (store: Pick<StoreAccess, 'detail' | 'role'> = currentStore.getState()) => ({
  storeId: store.detail.storeBasicDto.id,
  userId: seesAllClerks(store) ? '' : currentUserId(),
});

/** A page of the book, which counts its rows and not its pages. */
export async function bookPage<Row>(request: PromiseLike<AgentResponse>): Promise<Page<Row>> {
  const page = await given(resultOf<Page<Row> | null>(request), '加载失败，请稍后重试');
  const total = page.total ?? 0;
  return { ...page, total, totalPage: Math.ceil(total / PAGE_SIZE) };
}

/** A change of the book is done only when its reply's result says so; `refused` is read where no reason is given. */
export const bookChange = (request: PromiseLike<AgentResponse>, refused: string) =>
  given(confirmedOf(request, refused), refused);

/** Records of the book that a clerk is to look after from now on. */
export interface Assignment {
  storeId: number | string | undefined;
  ids: readonly (number | string)[];
  userId: number;
  userName: string;
}
