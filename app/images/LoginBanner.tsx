import { KitchenScene } from './banners/KitchenScene';
import { OrdersScene } from './banners/OrdersScene';
import { ShopScene } from './banners/ShopScene';

export const loginBanners = [KitchenScene, ShopScene, OrdersScene];

/** One of the pictures above the sign-in form; it fills its parent's width and is drawn 375 by 200. */
export function LoginBanner({ index }: { index: number }) {
  const Scene = loginBanners[index % loginBanners.length]!;
  return <Scene />;
}
