/*
 * Shows a read-only file from a FileTable, which says what to draw, and a load function, which
 * brings the data. Dictionaries and file are fetched together, and the names are bound into a
 * nameOf function that the table's head and cards receive. The cards of the selected tab are then
 * computed on render and drawn one below the other.
 */
import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { DetailPage } from 'app/components/page/DetailPage';
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { Fact } from 'app/components/record/Fact';
import { FactGrid } from 'app/components/record/FactGrid';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { RecordSection } from 'app/components/record/RecordSection';
import { Timeline } from 'app/components/record/Timeline';
import { useRecord } from 'app/components/record/useRecord';
import { configCenter } from 'app/features/config/configCenter';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { type FileCard, type FileTable, namesFrom } from './fileTable';

interface FilePageProps<File> {
  table: FileTable<File>;
  load: () => Promise<File>;
}

/** A file that can only be read. The page alone holds it: nothing of it is left when the page closes. */
export function FilePage<File>({ table, load }: FilePageProps<File>) {
  const { title, dictionaries, lookup, head, tabs } = table;
  // Index into tabs. It starts at the first, which is also what a table with a single tab shows,
  // since the tab bar is drawn only for two or more.
  const [shown, setShown] = useState(0);
  // File and nameOf come back as one record, so no card is built before its dictionary names are
  // there. Promise.all rejects when either request does, which leaves no half-filled result.
  const record = useRecord(async () => {
    const [names, file] = await Promise.all([dispatch(configCenter.getDictValue(dictionaries)), load()]);
    return { file, nameOf: namesFrom(names, lookup) };
  });
  // Card labels serve as React keys, so they must differ within a tab.
  return (
    <DetailPage title={title} record={record}>
      {({ file, nameOf }) => (
        <>
          {head && <RecordHeader rows={head(file, nameOf)} />}
          {tabs.length > 1 && (
            <ScrollTabs tabs={tabs} selectedIndex={shown} onChange={setShown} style={styles.tabs} />
          )}
          {tabs[shown]?.cards(file, nameOf).map((card) => (
            <Card key={card.label} {...card} />
          ))}
        </>
      )}
    </DetailPage>
  );
}

/**
 * Photo groups differ by label: a labelled group with an empty list still shows its label with
 * "--", while an unlabelled empty one shows nothing and otherwise borrows the card's label for its
 * strip. The label is also the key, so a card can hold just one unlabelled group.
 */
const Card = ({ label, rows, blocks = [], photos = [], log = [] }: FileCard) => (
  <RecordSection label={label} rows={rows}>
    {blocks.map((facts, place) => (
      <View key={place} style={[styles.block, place > 0 && styles.line]}>
        <FactGrid facts={facts} />
      </View>
    ))}
    {photos.map(({ label: kind, list }) => (
      <View key={kind ?? label}>
        {kind && <Fact label={kind}>{list.length ? undefined : '--'}</Fact>}
        {list.length > 0 && (
          <View style={kind && styles.underLabel}>
            <PhotoStrip photos={list} label={kind ?? label} alone />
          </View>
        )}
      </View>
    ))}
    {log.length > 0 && <Timeline entries={log} />}
  </RecordSection>
);

const styles = createStyles({
  tabs: { marginBottom: theme.margin, borderRadius: theme.radius, backgroundColor: theme.white },
  underLabel: { marginTop: -theme.padding },
  block: { padding: theme.padding },
  line: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
});
