import { type Extra, missing, type Notices, recordIn } from 'app/router/noticeParams';
import type { Resource } from './resourceService';
import type { DesignCompany, OldCustomer, PotentialCustomer } from './resourceTypes';
import type { ResourceRoutes } from './routes';

/** An outside party with its people. */
function partner({ data }: Extra): { data: Resource } {
  const found = recordIn<DesignCompany>(data, { serial: { clerkName: '' }, contractInfoDtoList: [] });
  return { data: found?.id && (found.companyName || 'name' in found) ? found : missing('渠道资源') };
}

function customerIn(value: unknown) {
  const found = recordIn<PotentialCustomer>(value, { serial: { clerkName: '' }, contractInfoDto: null });
  return found?.id && found.name ? found : missing('意向客户');
}

export const resourceNotices: Notices<ResourceRoutes> = {
  EditOldCustomer({ data }) {
    const found = recordIn<OldCustomer>(data, {
      serial: { clerkName: '' },
      customerOrderInfoDto: { attachmentList: '' },
    });
    return { data: found?.id && found.name ? found : missing('渠道资源') };
  },
  EditDesignCompany: partner,
  EditDiffIndustries: partner,
  EditThreeWork: partner,
  ChannelResourceShareList: () => missing('资源'),
  PotentialCustomerDetail: ({ item }) => ({ item: customerIn(item) }),
  PotentialCustomerEdit: ({ data }) => ({ data: customerIn(data) }),
};
