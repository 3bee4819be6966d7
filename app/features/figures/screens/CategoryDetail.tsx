/*
 * Shows the sales ranking of one goods category. The id from the route's parameters goes to
 * getSalesOfCategory, useRecord holds the result, and RecordBody hands its rows to the ranking.
 * Amounts are turned into text by wanText with 万 after them. The name serves only as the page's
 * title.
 */
import { wanText } from 'app/components/formatMoney';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { SalesRanking } from 'app/features/home/parts/SalesRanking';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { figures } from '../figures';
import type { FiguresRoutes } from '../routes';

/** The articles of a goods category, the best of this month first. */
export default function CategoryDetail({ params }: { params: NonNullable<FiguresRoutes['CategoryDetail']> }) {
  // The route lets the id be left out, in which case 0 is what is asked for. A missing name leaves
  // the title empty.
  const { id = 0, name } = params;
  const record = useRecord(() => dispatch(figures.getSalesOfCategory(id)));
  return (
    <View style={styles.page}>
      <PageNavBar>{name}</PageNavBar>
      <RecordBody of={record}>
        {(rows) => (
          <View style={styles.card}>
            <SalesRanking
              heading="型号"
              rows={rows}
              amountOf={(yuan) => `${wanText(yuan)}万`}
              empty={<EmptyPage text="没有数据或网络异常" />}
            />
          </View>
        )}
      </RecordBody>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  card: { flex: 1, marginTop: 4, backgroundColor: theme.white },
});
