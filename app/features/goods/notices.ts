import { type Notices, onlyFromForm } from 'app/router/noticeParams';
import type { GoodsRoutes } from './routes';

export const goodsNotices: Notices<GoodsRoutes> = {
  ItemCategory: onlyFromForm('商品'),
  ItemSearch: onlyFromForm('商品'),
  ItemGift: onlyFromForm('赠品'),
  ItemGiftSearch: onlyFromForm('赠品'),
  WarehouseList: onlyFromForm('仓库'),
};
