/*
 * Draws a row of stars filled up to the rating, each by the same helper. Without a handler, or
 * when disabled, the row is one image with one label for screen readers; otherwise each star is a
 * radio button. It keeps no rating of its own: a press only reports the star's number, and the row
 * changes when the owner passes a new rating.
 */
import { Pressable, View } from 'react-native';
import { Svg } from './Svg';
import { createStyles, rem } from './styles';
import { theme } from './theme';

interface RateProps {
  maxStars?: number;
  /** May have a fraction: the star after the full ones is then filled in part. */
  activedStars?: number;
  starSize?: number;
  /** After each star. */
  margin?: number;
  fullStarType?: string;
  emptyStarType?: string;
  disabled?: boolean;
  selectedStar?: (star: number) => void;
}

/** A rating in stars, to read or to set. */
export function Rate({
  maxStars = 5,
  activedStars = 5,
  starSize = 20,
  margin = 12,
  fullStarType = 'antkeluoic_xingjiFill',
  emptyStarType = 'antkeluoic_xingji',
  disabled = false,
  selectedStar,
}: RateProps) {
  const size = rem(starSize);
  const gap = rem(margin || 12);
  const fixed = disabled || !selectedStar;

  const star = (number: number) => {
    // The share of this star that is filled. At 3.5 the third star gets 1, the fourth 0.5 and the
    // fifth 0. The full glyph keeps its size and is cut off by a narrower box over the empty one,
    // so a part of a star is not a squeezed star.
    const filled = Math.min(Math.max(activedStars - number + 1, 0), 1);
    return (
      <View style={{ width: size, height: size }}>
        {filled < 1 && <Svg type={emptyStarType} size={size} color={theme.starEmptyColor} />}
        {filled > 0 && (
          <View style={[styles.filled, { width: size * filled, height: size }]}>
            <Svg type={fullStarType} size={size} color={theme.red} />
          </View>
        )}
      </View>
    );
  };

  // Stars count from 1, and that is the number the handler receives.
  const numbers = Array.from({ length: maxStars }, (_, index) => index + 1);
  if (fixed) {
    return (
      <View accessible accessibilityRole="image" accessibilityLabel={`${activedStars}星`} style={styles.row}>
        {numbers.map((number) => (
          <View key={number} style={{ marginRight: gap }}>
            {star(number)}
          </View>
        ))}
      </View>
    );
  }
  // A single radio can be checked, so a fraction is rounded down: 3.5 checks the third star, and
  // below 1 none is checked.
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {numbers.map((number) => (
        <Pressable
          key={number}
          accessibilityRole="radio"
          accessibilityLabel={`${number}星`}
          aria-checked={number === Math.floor(activedStars)}
          onPress={() => selectedStar(number)}
          // The gap and some room above and below belong to the star.
          style={[styles.pressable, { paddingRight: gap }]}
        >
          {star(number)}
        </Pressable>
      ))}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  pressable: { minHeight: theme.touch, justifyContent: 'center' },
  filled: { position: 'absolute', left: 0, top: 0, overflow: 'hidden' },
});
