/*
 * Shows, for a week or a month, the targets and results of the store and its people, one section
 * per figure with sales first. One load returns a list of completions, and each section picks its
 * own figure from that list, so turning a section from chart to table asks for nothing anew. The
 * month page can look back through a picker; the week page stays with the current week.
 */
import { WebChart } from 'app/components/charts/WebChart';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useToday } from 'app/components/page/useToday';
import { SectionCard } from 'app/components/record/SectionCard';
import { useLoaded } from 'app/components/record/useLoaded';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import { toggledId } from 'framework/core/ids';
import { IconButton } from 'framework/ui-kit/IconButton';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { figures } from '../figures';
import { MonthPick } from '../parts/MonthPick';
import { StatTable } from '../parts/StatTable';
import { type TargetRow, targetCells, targetChart, targetColumns } from '../parts/targetChart';
import type { FigureKey } from '../targetService';
import { figureOf, type PlanKind, periodOf, targets } from '../targets';

const texts = {
  week: { title: '本周目标门店看版', label: '本周' },
  month: { title: '本月门店目标看版', label: '本月' },
};

/** What was sold comes first. */
const sections = [...figures.slice(-1), ...figures.slice(0, -1)];

/** What the store and its people wanted, beside what they have done. */
export default function StoreTargetBoard({ kind: { span } }: { kind: PlanKind }) {
  const { title, label } = texts[span];
  // Undefined until the user picks one. Till then the page follows today's period into a new
  // month; afterwards the picked month holds.
  const [month, setMonth] = useState<string>();
  // Keys of the sections shown as tables. It starts empty, so each section opens as a chart, and
  // toggling one leaves the others as they are.
  const [tables, setTables] = useState<FigureKey[]>([]);
  const { storeId } = useOpenedStore();
  const period = periodOf(span, useToday());
  // Keyed by the picked month, else by the period: with a month picked, a change of today's period
  // alone loads nothing. The week page draws no picker, so its month stays undefined and the
  // period decides.
  const record = useLoaded(
    () => dispatch(targets.getStoreBoard({ span, storeId, period, month })),
    [month ?? period],
  );
  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      {span === 'month' && (
        <View style={styles.month}>
          <MonthPick month={month ?? period} onChange={setMonth} />
        </View>
      )}
      <RecordBody of={record}>
        {(completions) => (
          <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
            {sections.map(({ key, title: name }) => (
              <Section
                key={key}
                label={`${label}-${name}`}
                rows={completions.map((one) => ({ name: one.name || '门店', ...figureOf(one, key) }))}
                isTable={tables.includes(key)}
                onTurn={() => setTables(toggledId(tables, key))}
              />
            ))}
          </ScrollView>
        )}
      </RecordBody>
    </View>
  );
}

/**
 * The parent holds the state: a section only reports the press and is told which form to take. The
 * same rows serve both forms.
 */
interface SectionProps {
  label: string;
  rows: TargetRow[];
  isTable: boolean;
  onTurn: () => void;
}

/** One figure as a chart, or as a table. */
const Section = ({ label, rows, isTable, onTurn }: SectionProps) => (
  <View>
    {isTable ? (
      <StatTable title={label} columns={targetColumns('名称')} rows={targetCells(rows)} />
    ) : (
      <SectionCard label={label}>
        <WebChart option={targetChart(rows).withYAxis(rows).setBar().basicOpts} style={styles.chart} />
      </SectionCard>
    )}
    <IconButton
      icon="antswap"
      label={isTable ? '显示图表' : '显示表格'}
      color={theme.brown}
      onPress={onTurn}
      style={styles.toggle}
    />
  </View>
);

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  month: { paddingHorizontal: theme.padding },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
  chart: { height: 320 },
  toggle: { position: 'absolute', top: 0, right: 0 },
});
