/*
 * Answers with fixed web values and an id fetched once at loading.
 */
import { version } from 'framework/core/constants';
import { getUUID } from 'framework/core/uuid';

const devId = getUUID();

export const getAppInfos = () => ({
  channelCode: '0000',
  channelValue: 'web',
  devId,
  appVersion: '1',
  appVersionName: version.web,
});
