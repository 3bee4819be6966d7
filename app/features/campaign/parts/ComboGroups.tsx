import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Text, View } from 'react-native';
import type { Campaign } from '../campaignService';
import { type OfferedCombo, offersOf } from '../campaigns';

interface ComboGroupsProps {
  campaign: Campaign;
  /** Scrolls away above the tabs. */
  header?: ReactNode;
  renderCombo: (offer: OfferedCombo) => ReactNode;
}

/** So few combos show at once: there is nowhere to scroll to. */
const FEW = 2;

/** A campaign's combos by group, with a tab for each group that leads there and follows the scrolling. */
export function ComboGroups({ campaign, header, renderCombo }: ComboGroupsProps) {
  const groups = offersOf(campaign);
  const isLong = groups.flatMap(({ combos }) => combos).length > FEW;
  const [current, setCurrent] = useState(0);
  const list = useRef<ScrollView>(null);
  /** Where each group begins, seen from below the tabs. */
  const tops = useRef<number[]>([]);
  /** Where a tab has led to: a short last group can't reach the top, its tab is the current one all the same. */
  const jumped = useRef<number | 'now'>(undefined);

  const openTab = (index: number) => {
    if (index === current) return;
    setCurrent(index);
    if (!isLong) return;
    jumped.current = 'now';
    list.current?.scrollTo({ y: tops.current[index] ?? 0, animated: false });
  };

  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (jumped.current === 'now') jumped.current = contentOffset.y;
    if (!isLong || jumped.current === contentOffset.y) return;
    jumped.current = undefined;
    const passed = tops.current.filter((top) => top <= contentOffset.y + 1).length;
    setCurrent(Math.max(passed - 1, 0));
  };

  return (
    <ScrollView
      ref={list}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={32}
      onScroll={follow}
      contentContainerStyle={styles.content}
    >
      <View style={styles.header}>{header}</View>
      <View style={styles.tabs}>
        {groups.length > 0 && (
          <ScrollTabs
            tabs={groups.map(({ groupName }) => ({ title: groupName }))}
            selectedIndex={current}
            onChange={openTab}
          />
        )}
      </View>
      {groups.map(({ groupName, combos }, index) => (
        <View
          key={index}
          style={styles.group}
          onLayout={({ nativeEvent: { layout } }) => {
            tops.current[index] = layout.y - rem(theme.touch);
          }}
        >
          <Text style={styles.groupName} accessibilityRole="header">
            {groupName}
          </Text>
          {combos.map((offer, place) => (
            <Fragment key={place}>{renderCombo(offer)}</Fragment>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = createStyles({
  content: { paddingBottom: theme.padding },
  header: { paddingTop: 4, paddingHorizontal: theme.padding },
  tabs: { backgroundColor: theme.fill_grey },
  group: { gap: theme.margin, paddingHorizontal: theme.padding },
  groupName: {
    marginTop: theme.margin,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: theme.color_text_primary,
  },
});
