/*
 * Shows the categories held in the `summary` model as a ranking, with amounts in 万, and opens
 * `CategoryDetail` with the pressed row's id and name. It reads the model and starts no load
 * itself.
 */
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { Skeleton } from 'app/components/page/Skeleton';
import { router } from 'app/router/router';
import { useLoading } from 'app/state/loading';
import { useModel } from 'app/state/model';
import { StyleSheet, View } from 'react-native';
import { dealsOr, shortWan } from '../amounts';
import { summary } from '../summary';
import { SalesRanking } from './SalesRanking';

/** How the goods categories sell. A press shows the category's articles. */
export function CategoryCard() {
  const rows = useModel(summary, ({ productData }) => productData);
  // While a load runs, an empty list shows the skeleton; rows from before stay readable and get
  // the loading mark instead.
  const isLoading = useLoading('summary/getProductData');
  return (
    <View style={styles.card}>
      <SalesRanking
        heading="类目"
        rows={rows}
        amountOf={(yuan) => dealsOr(yuan, () => `${shortWan(yuan)}万`)}
        empty={isLoading ? <Skeleton shape="facts" /> : <EmptyPage text="暂无数据" />}
        onPress={({ id, name }) => router.push('CategoryDetail', { id, name })}
      />
      <LoadingMark visible={isLoading && rows.length > 0} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1 } });
