/*
 * Shows a user's own targets for the current week or month beside what was done, then the store's
 * in a chart below. The outer component checks the right first and mounts Board only when it is
 * granted, so the board's request is not sent without it. One load brings both records; rowsOf
 * turns each into rows, which the table or a chart draws. An answer of null means that no target
 * exists, and a dialog then leads to the form.
 */
import { WebChart } from 'app/components/charts/WebChart';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useToday } from 'app/components/page/useToday';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { SectionCard } from 'app/components/record/SectionCard';
import { useLoaded } from 'app/components/record/useLoaded';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Modal } from 'framework/ui-kit/Modal';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { figures } from '../figures';
import { StatTable } from '../parts/StatTable';
import { targetCells, targetChart, targetColumns } from '../parts/targetChart';
import type { TargetCompletion } from '../targetService';
import { figureOf, type PlanKind, periodOf, targets } from '../targets';

/**
 * Kept as const so that each form stays a literal route name when it reaches router.replace;
 * otherwise its type would widen to any string.
 */
const texts = {
  week: {
    title: '本周目标个人看版',
    label: '本周',
    missing: '本周您还没有建立目标？',
    form: 'PersonalWeekTargetCreate',
  },
  month: {
    title: '本月目标个人看版',
    label: '本月',
    missing: '本月您还没有创建目标？',
    form: 'PersonalMonthTargetCreate',
  },
} as const;

/**
 * One row per figure, in the order of figures. The table takes the title; the charts take the
 * caption, whose line breaks keep it narrow under a bar.
 */
const rowsOf = (record: TargetCompletion, name: 'title' | 'caption') =>
  figures.map((figure) => ({ name: figure[name], ...figureOf(record, figure.key) }));

/** What the user wanted, beside what is done, and the store's below. */
export default function PersonalTargetBoard({ kind: { span } }: { kind: PlanKind }) {
  const { may, storeId } = useOpenedStore();
  return may('personal_target') ? (
    <Board span={span} storeId={storeId} />
  ) : (
    <EditorFrame title={texts[span].title} refusal="您没有个人目标" />
  );
}

function Board({ span, storeId }: Omit<Parameters<typeof targets.getOwnBoard>[0], 'period'>) {
  const { title, label, missing, form } = texts[span];
  const period = periodOf(span, useToday());
  // The period is both sent and the key of the load, so when today passes into another week or
  // month the new one is loaded. The dialog below tests for null alone and stays shut while the
  // record is undefined.
  const record = useLoaded(() => dispatch(targets.getOwnBoard({ span, storeId, period })), [period]);
  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      <RecordBody of={record}>
        {(board) =>
          board && (
            <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
              {span === 'month' && (
                <InfoList style={styles.month}>
                  <Fact label="月份：">{period}</Fact>
                </InfoList>
              )}
              <StatTable
                title={`${label}目标完成情况`}
                columns={targetColumns('')}
                rows={targetCells(rowsOf(board.own, 'title'))}
              />
              <Chart label={`${label}目标完成情况图表`} of={board.own} />
              <Chart label={`${label}门店目标完成情况`} of={board.store} />
            </ScrollView>
          )
        }
      </RecordBody>
      <Modal
        visible={record.record === null}
        title={missing}
        footer={[{ text: '前往创建', style: { color: theme.brown }, onPress: () => router.replace(form) }]}
        onClose={() => router.pop()}
      />
    </View>
  );
}

/**
 * The rows go in twice, once for the values of the two series and once for the axis, so both must
 * come from the same list in the same order.
 */
function Chart({ label, of }: { label: string; of: TargetCompletion }) {
  const rows = rowsOf(of, 'caption');
  return (
    <SectionCard label={label}>
      <WebChart option={targetChart(rows).withAxis(rows).setBar().basicOpts} style={styles.chart} />
    </SectionCard>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
  month: { marginBottom: theme.margin },
  chart: { height: 320 },
});
