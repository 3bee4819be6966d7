/*
 * Shows a searchable, paged list of the resources of one kind in a drawer and hands the chosen one
 * back through onPick. Sources starts the search with an empty name on mount, and typing starts it
 * again through the same pages.start; each page is fetched for the given store and kind. A card
 * either is pressed as a whole, when the resource is a person, or lists its contacts as radio
 * rows. Both ways yield the same Source shape, so the caller need not know which was used.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { RowList } from 'app/components/lists/RowList';
import { SearchField } from 'app/components/lists/SearchBar';
import { usePagedSearch } from 'app/components/lists/usePagedSearch';
import { useSearchText } from 'app/components/lists/useSearchText';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { useGenders } from 'app/features/config/useGenders';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Drawer } from 'framework/ui-kit/Drawer';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { approval } from '../../approval';
import { PAGE_SIZE } from '../../book';
import { nameOf, resourceText } from '../../resourceFacts';
import { isPerson, type Resource } from '../../resourceService';
import type { ResourceKind } from '../../resourceTypes';
import { type Source, sourceRows } from '../customerForm';
import { customers } from '../customers';
import { ContactRow } from './ContactRow';

/**
 * Neither storeId nor kind starts a new search when it changes, because the first search runs once
 * per mount. A caller that switches the kind has to mount the drawer again, for instance by a key.
 */
interface SourcesProps {
  storeId: number | string | undefined;
  kind: ResourceKind;
  chosen?: Source;
  onPick: (source: Source) => void;
}

/** Of a shop the orders of a year say how big it is. */
const shopSize = { from: '年度平均带单量:', to: '门店规模:' };

const kindNames: Record<ResourceKind, string> = { 1: '老客户', 2: '家装设计师', 3: '异业', 4: '三工' };

/** The resources of one kind, of which one brought the customer. */
export const SourceDrawer = ({
  visible,
  onClose,
  ...sources
}: SourcesProps & { visible: boolean; onClose: () => void }) => (
  <Drawer visible={visible} label={sourceRows[sources.kind].hint} onClose={onClose}>
    <Sources {...sources} />
  </Drawer>
);

function Sources({ storeId, kind, chosen, onPick }: SourcesProps) {
  const genders = useGenders();
  // The search text is sent as name, together with the page number. The id identifies a row, here
  // and in the list's keyOf.
  const { state, pages } = usePagedSearch<Resource>(
    ({ text: name, pageNo }) => dispatch(customers.getSources({ storeId, kind, name, pageNo })),
    ({ id }) => id,
    PAGE_SIZE,
  );
  const { text, list, ...found } = state;
  const typing = useSearchText(200, pages.start);
  // The empty text asks for all names, so there is a list before anything is typed. Until the
  // state has a text, emptyText is withheld and the list does not claim that there is no data.
  useEffect(() => void pages.start(''), []);

  const renderSource = useCallback(
    (resource: Resource) => (
      <SourceCard resource={resource} chosen={chosen} genders={genders} onPick={onPick} />
    ),
    [chosen, genders],
  );
  return (
    <View style={styles.page}>
      <SearchField {...typing} placeholder="请输入名称搜索" style={styles.search} />
      <RowList
        {...found}
        rows={list}
        renderItem={renderSource}
        keyOf={({ id }) => id}
        shape="facts"
        emptyText={text === undefined ? undefined : '还没有相关数据产生'}
        endText="-------- 数据已到底了 --------"
        loadMore={pages.more}
      />
    </View>
  );
}

interface SourceCardProps extends Omit<SourcesProps, 'storeId' | 'kind'> {
  resource: Resource;
  genders: ReturnType<typeof useGenders>;
}

/** Companies and shops offer the people to talk to there; the others are people themselves. */
function SourceCard({ resource, chosen, genders, onPick }: SourceCardProps) {
  // The facts are mapped again below: for kind 3 the yearly order label is replaced by the shop
  // size label, and the value stays as it is.
  const { title, facts } = resourceText(resource, genders);
  const { kind, id } = resource;
  const name = nameOf(resource);
  // The test repeats the one at onPress because it also narrows the type, without which jobs and
  // mobile could not be read.
  const pickPerson = () => {
    if (!isPerson(resource)) return;
    // Kind 4 has its trade in jobs, which fills the post; other persons leave it undefined.
    const post = resource.kind === 4 ? resource.jobs : undefined;
    // A person's name serves twice, as the resource and as its contact. A contact row below passes
    // the firm's name with that contact instead, and is marked chosen when both the resource id
    // and the mobile match.
    onPick({ id, name, contact: { name, mobile: resource.mobile, post } });
  };
  return (
    <ListCard
      title={title}
      extra={<CodeText of={approval(resource.auditStatus)} />}
      onPress={isPerson(resource) ? pickPerson : undefined}
    >
      <FactGrid
        facts={[
          { label: '渠道类型:', value: kindNames[kind], wide: true },
          ...facts.map((fact) =>
            fact && kind === 3 && fact.label === shopSize.from ? { ...fact, label: shopSize.to } : fact,
          ),
        ]}
      />
      {!isPerson(resource) &&
        resource.contractInfoDtoList?.map((contact, place) => (
          <ContactRow
            key={place}
            contact={contact}
            isChosen={isSameId(chosen?.id, id) && chosen?.contact.mobile === contact.mobile}
            onPress={() => onPick({ id, name, contact })}
          />
        ))}
    </ListCard>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  search: { marginTop: 6, marginHorizontal: theme.margin },
});
