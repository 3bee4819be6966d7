import { type Extra, idIn, missing, type Notices, recordIn } from 'app/router/noticeParams';
import type { SampleRoutes } from './routes';
import type { SampleRecord } from './sampleService';

const report = ({ id }: Extra) => ({ id: idIn(id) ?? missing('上样信息') });

export const sampleNotices: Notices<SampleRoutes> = {
  NewProductCreate({ detail }) {
    if (detail === undefined) return {};
    const found = recordIn<SampleRecord>(detail, { images: [] });
    return { detail: found?.id && found.itemId ? found : missing('上样信息') };
  },
  NewProductDetail: report,
  DealerNewProductDetail: report,
};
