import { type Extra, missing, type Notices, recordIn } from 'app/router/noticeParams';
import type { Resource } from './resourceService';
import type { DesignCompany, OldCustomer, PotentialCustomer, ResourceKind } from './resourceTypes';
import type { ResourceRoutes } from './routes';

const resource =
  (kind: ResourceKind) =>
  ({ data }: Extra): { data: Resource } => {
    const found = recordIn<OldCustomer & DesignCompany>(data, {
      serial: { clerkName: '' },
      ...(kind === 1 ? { customerOrderInfoDto: null } : { contractInfoDtoList: [] }),
    });
    const name = kind === 2 ? found?.companyName : found?.name;
    return { data: found?.id && name ? ({ ...found, kind } as Resource) : missing('渠道资源') };
  };

function customerIn(value: unknown) {
  const found = recordIn<PotentialCustomer>(value, { serial: { clerkName: '' }, contractInfoDto: null });
  return found?.id && found.name ? found : missing('意向客户');
}

export const resourceNotices: Notices<ResourceRoutes> = {
  EditOldCustomer: resource(1),
  EditDesignCompany: resource(2),
  EditDiffIndustries: resource(3),
  EditThreeWork: resource(4),
  ChannelResourceShareList: () => missing('资源'),
  PotentialCustomerDetail: ({ item }) => ({ item: customerIn(item) }),
  PotentialCustomerEdit: ({ data }) => ({ data: customerIn(data) }),
};
