import { GoodsPlaceholder } from 'app/images/GoodsPlaceholder';
import { Image } from 'framework/ui-kit/Image';
import { theme } from 'framework/ui-kit/theme';

/** Asks the picture store for a small copy. */
const THUMBNAIL = '?x-oss-process=image/resize,m_lfit,h_80,w_80';

/** The picture of goods in a list. */
export function GoodsPicture({ image, size = 80 }: { image?: string; size?: number }) {
  if (!image) return <GoodsPlaceholder size={size} />;
  return (
    <Image
      source={{ uri: image + THUMBNAIL }}
      width={size}
      height={size}
      style={{ borderRadius: theme.radius }}
    />
  );
}
