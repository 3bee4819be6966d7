import type { Api } from '../api';
import { storeMembers } from '../seed/people';
import { storeFor } from './stores';

export function addClerks(api: Api) {
  api.get('/api/admin/mobile/clerk/view', ({ state, user, query }) => {
    storeFor(state, user, query.storeId);
    const members = storeMembers.filter(({ storeId }) => String(storeId) === query.storeId);
    const rows = state.users
      .filter(({ userId }) => members.some((member) => member.userId === userId))
      .map(({ userId, realName, phone, avatarUrl }) => ({
        id: userId,
        name: realName,
        mobile: phone,
        headUrl: avatarUrl,
        status: true,
        joinDate: '2024-03-01',
      }));
    return { data: rows, total: rows.length };
  });
}
