/*
 * Builds the sample screens' params from a notice's extras; a create notice may leave out its
 * detail, but a named report needs a readable id.
 */
import { type Extra, idIn, missing, type Notices, recordIn } from 'app/router/noticeParams';
import type { SampleRoutes } from './routes';

const report = ({ id }: Extra) => ({ id: idIn(id) ?? missing('上样信息') });

export const sampleNotices: Notices<SampleRoutes> = {
  NewProductCreate: ({ detail }) =>
    detail === undefined ? {} : { detail: report(recordIn<{ id: unknown }>(detail) ?? {}) },
  NewProductDetail: report,
  DealerNewProductDetail: report,
};
