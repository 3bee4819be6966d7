/*
 * Shows a thumbnail of the goods, or a placeholder when there is no picture.
 */
import { GoodsPlaceholder } from 'app/images/GoodsPlaceholder';
import { thumbnailOf } from 'framework/core/formatCdn';
import { Image } from 'framework/ui-kit/Image';
import { theme } from 'framework/ui-kit/theme';

/** The picture of goods in a list. */
export function GoodsPicture({ image, size = 80 }: { image?: string; size?: number }) {
  // Covers an empty string too. The placeholder gets the same size, so rows with and without a
  // picture line up.
  if (!image) return <GoodsPlaceholder size={size} />;
  return (
    <Image
      source={{ uri: thumbnailOf(image) }}
      width={size}
      height={size}
      style={{ borderRadius: theme.radius }}
    />
  );
}
