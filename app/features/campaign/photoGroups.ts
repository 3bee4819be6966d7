import type { PassBackPhoto } from './campaignService';

/** What the photos of a pass-back are of, in the order in which they are sent. */
export const photoGroups: readonly { type: PassBackPhoto['type']; title: string; tip: string }[] = [
  { type: 'full', title: '门店全景', tip: '*至少一张,能清晰看见条幅,展架,地贴,吊旗' },
  {
    type: 'other',
    title: '其他',
    tip: '*若门店外有 本次活动的投放需要单拍如门架,竖幅,全场地贴,全场吊旗,扶手梯广告,店外喷绘,店外 LED 等',
  },
];
