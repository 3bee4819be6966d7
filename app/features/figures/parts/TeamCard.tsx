/*
 * Shows what one product team sold in a period, with tabs to change the team. The chosen team and
 * the period decide the category pie, and together with the chosen category they decide the goods
 * ranking. A category is chosen by tapping a slice or in the picker, and both ways end in the same
 * state. Each choice is stored with what it was made for, so that it lapses when period or team
 * changes.
 */
import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { RecordBody } from 'app/components/page/RecordBody';
import { SinglePickerModal } from 'app/components/pickers/SinglePickerModal';
import { useLoaded } from 'app/components/record/useLoaded';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { figures } from '../figures';
import type { PeriodQuery, SalesTrendSeries } from '../figuresService';
import { CategoryPie } from './CategoryPie';
import { GoodsRanking } from './GoodsRanking';

interface TeamCardProps {
  query: PeriodQuery;
  /** Those that the store sells. */
  teams: readonly SalesTrendSeries[];
}

/**
 * The value 0 matters: being falsy, it keeps `categoryId` out of the goods query.
 */
const ALL = { label: '全部类目', value: 0 };

/** What a product team's goods brought in the period: by category, and article by article. */
export function TeamCard({ query, teams }: TeamCardProps) {
  // Holds the team's id, not its place, so the choice survives a reordered list. An id that no
  // longer occurs falls back to the first team, and without teams the card draws nothing.
  const [chosen, setChosen] = useState<number>();
  const team = teams.find(({ id }) => isSameId(id, chosen)) ?? teams[0];
  return (
    team && (
      <View style={styles.card}>
        <ScrollTabs
          tabs={teams}
          selectedIndex={teams.indexOf(team)}
          onChange={(place) => setChosen(teams[place]?.id)}
          activeColor={theme.color_text_base}
        />
        <TeamSales query={query} productTeamId={team.id} />
      </View>
    )
  );
}

function TeamSales({ query, productTeamId }: { query: PeriodQuery; productTeamId?: number }) {
  const [category, setCategory] = useState({ query, productTeamId, id: ALL.value });
  const [choosing, setChoosing] = useState(false);
  // Another period or team begins with all categories.
  const isHere = category.query === query && isSameId(category.productTeamId, productTeamId);
  // Worked out while rendering, so no request goes out with a stale category: with 7 chosen for
  // team 1, a switch to team 2 gives 0 at once, and going back finds 7 again unless another was
  // chosen meanwhile. `query` is compared by identity, so the parent must pass the same object
  // until the period really changes.
  const categoryId = isHere ? category.id : ALL.value;
  const choose = (id: number) => setCategory({ query, productTeamId, id });

  const ofTeam = { ...query, productTeamId };
  // Doesn't depend on the category, so choosing one reloads the ranking and leaves the pie alone.
  const categories = useLoaded(() => dispatch(figures.getCategorySales(ofTeam)), [query, productTeamId]);
  // With 0 the inner spread adds nothing and all goods are asked for; with 7 the query carries
  // `categoryId: 7`.
  const goods = useLoaded(
    () => dispatch(figures.getItemSales({ ...ofTeam, ...(categoryId && { categoryId }) })),
    [query, productTeamId, categoryId],
  );
  // Until the categories are there, the picker offers just the entry for all of them.
  const options = [ALL, ...(categories.record ?? []).map(({ id, name }) => ({ label: name, value: id }))];
  return (
    <>
      <RecordBody of={categories}>{(rows) => <CategoryPie rows={rows} onPress={choose} />}</RecordBody>
      <Pressable
        accessibilityRole="button"
        onPress={() => setChoosing(true)}
        style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
      >
        <Text style={styles.chosen} numberOfLines={1}>
          {options.find(({ value }) => isSameId(value, categoryId))?.label ?? ALL.label}
        </Text>
        <Svg type="antcaretdown" size={12} color={theme.gray} />
      </Pressable>
      <RecordBody of={goods}>{(rows) => <GoodsRanking rows={rows} />}</RecordBody>
      <SinglePickerModal
        title="类目筛选"
        visible={choosing}
        data={options}
        defaultValue={categoryId}
        onClose={() => setChoosing(false)}
        onOk={({ value }) => {
          setChoosing(false);
          choose(value);
        }}
      />
    </>
  );
}

const styles = createStyles({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: theme.touch,
    margin: theme.margin,
    paddingHorizontal: theme.padding,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
  },
  pressed: { backgroundColor: theme.fill_field },
  chosen: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
