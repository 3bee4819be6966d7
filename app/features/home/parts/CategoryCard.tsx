import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { Skeleton } from 'app/components/page/Skeleton';
import { router } from 'app/router/router';
import { useLoading } from 'app/state/loading';
import { useModel } from 'app/state/model';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { FlatList, Pressable, Text, View } from 'react-native';
import { dealsOr, shortWan } from '../amounts';
import type { CategorySales } from '../storeService';
import { summary } from '../summary';

/** The goods categories, the best of this month first. */
export function CategoryCard() {
  const rows = useModel(summary, ({ productData }) => productData);
  const isLoading = useLoading('summary/getProductData');
  return (
    <View style={styles.card}>
      <View style={[styles.row, styles.header]}>
        <Text style={[styles.head, styles.place]}>排名</Text>
        <Text style={[styles.head, styles.name]}>类目</Text>
        <Text style={[styles.head, styles.times]}>数量</Text>
        <Text style={[styles.head, styles.amount]}>本月成交</Text>
        <View style={styles.arrow} />
      </View>
      <FlatList
        data={[...rows].sort((a, b) => b.monthlyCount - a.monthlyCount)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => <CategoryRow category={item} place={index + 1} />}
        ListEmptyComponent={isLoading ? <Skeleton shape="facts" /> : <EmptyPage text="暂无数据" />}
      />
      <LoadingMark visible={isLoading && rows.length > 0} />
    </View>
  );
}

function CategoryRow({ category, place }: { category: CategorySales; place: number }) {
  const { id, name, times, monthlyCount } = category;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => router.open('CategoryDetail', { id, name })}
      style={({ pressed }) => [styles.row, styles.line, pressed && styles.pressed]}
    >
      <View style={styles.place}>
        {place <= 3 ? (
          <Svg type={`antpaiming${place}`} size={22} />
        ) : (
          <Text style={styles.text}>{place}</Text>
        )}
      </View>
      <Text style={[styles.text, styles.name]} numberOfLines={1}>
        {name}
      </Text>
      <Text style={[styles.text, styles.times]}>{times}</Text>
      <Text style={[styles.text, styles.amount]}>
        {dealsOr(monthlyCount, (yuan) => `${shortWan(yuan)}万`)}
      </Text>
      <View style={styles.arrow}>
        <Svg type="antright" size={16} color={theme.gray} />
      </View>
    </Pressable>
  );
}

const styles = createStyles({
  card: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: theme.padding,
  },
  header: { minHeight: 36, backgroundColor: theme.fill_grey },
  head: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  line: { borderBottomWidth: theme.border_width_md, borderBottomColor: theme.border_color_base },
  pressed: { backgroundColor: theme.fill_field },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  place: { width: 32, alignItems: 'center', textAlign: 'center' },
  name: { flex: 1 },
  times: { width: 52, textAlign: 'right' },
  amount: { width: 84, textAlign: 'right' },
  arrow: { width: 14 },
});
