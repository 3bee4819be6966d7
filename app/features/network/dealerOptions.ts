import type { Filter } from 'app/components/lists/filters';
import { agent } from 'framework/core/agent';
import { bodyOf } from 'framework/core/request';
import type { Option } from 'framework/ui-kit/option';

interface ClassNode {
  id: number;
  name: string;
  children?: ClassNode[] | null;
}

interface DealerName {
  id: number;
  companyName: string;
}

const dealerOptions = (rows: DealerName[] | null): Option[] =>
  (rows ?? []).map(({ id, companyName }) => ({ value: String(id), label: companyName }));

const classOption = ({ id, name }: ClassNode) => ({ value: String(id), label: name });

/** The types of business a dealer can have, in two levels. */
export async function getClsTree(): Promise<Option[]> {
  const nodes = await bodyOf<ClassNode[] | null>(agent.get('/api/admin/dealer/clsTree'));
  return (nodes ?? []).map((node) => ({
    ...classOption(node),
    children: (node.children ?? []).map(classOption),
  }));
}

/** For the calls that take a dealer's name in place of the id. */
export const byName = (dealers: () => Promise<Option[]>) => async () =>
  (await dealers()).map(({ label }) => ({ value: label, label }));

/** The dealers that buy from the open account. */
export const getSubDealers = async () =>
  dealerOptions(await bodyOf(agent.get('/api/dealer_admin/dealer/sub/list?nameFuzzy=')));

/** The user's own accounts. */
export const getMainDealers = async () =>
  dealerOptions(await bodyOf(agent.get('/api/velmor/usercenter/current_company_list')));

/** Limits a list to one of the dealers. */
export const dealerFilter = <Key extends string>(
  key: Key,
  label: string,
  options: () => Promise<Option[]>,
): Filter<Key> => ({ kind: 'choice', key, label, title: '选择经销商', options });
