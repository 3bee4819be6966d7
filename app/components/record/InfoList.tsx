/*
 * Wraps its children in `Facts` inside a rounded card; the caller's style comes last and so wins
 * over the card's own.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Facts } from './Fact';

interface InfoListProps {
  style?: StyleProp<ViewStyle>;
  /** `Fact`s, as a rule. */
  children?: ReactNode;
}

/** A white card of facts, without a title. */
export const InfoList = ({ style, children }: InfoListProps) => (
  <View style={[styles.card, style]}>
    <Facts>{children}</Facts>
  </View>
);

/**
 * The clipping hides the first row's top line, which `Facts` lifts above the card's edge.
 */
const styles = createStyles({
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
});
