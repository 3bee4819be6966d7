import { agent } from 'framework/core/agent';
import { agreed, bodyOf, path } from 'framework/core/request';

/** The businesses that the user works in; "store" and "purchase" have screens. */
export const getFuncList = () => bodyOf<string[] | null>(agent.get('/api/tarnwex/mobile/role/business/list'));

/** Makes the dealer account the one that the following calls are about. */
export const changeCompany = (id: number | string) =>
  agreed(agent.put(path`/api/velmor/mobile/usercenter/current_company/${id}`));
