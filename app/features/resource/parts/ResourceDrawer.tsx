import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { Fact, Facts } from 'app/components/record/Fact';
import { PhoneFact } from 'app/components/record/PhoneFact';
import { SectionCard } from 'app/components/record/SectionCard';
import { photosIn } from 'framework/core/unpacked';
import { Drawer } from 'framework/ui-kit/Drawer';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { typedYuan } from '../resourceFacts';
import type { Resource } from '../resourceService';
import type { ContractInfo, OldCustomer } from '../resourceTypes';

interface ResourceDrawerProps {
  visible: boolean;
  resource: Resource | undefined;
  onClose: () => void;
}

/** The people to talk to at a resource, or what an old customer bought. */
export const ResourceDrawer = ({ visible, resource, onClose }: ResourceDrawerProps) => (
  <Drawer visible={visible} label="详情" onClose={onClose}>
    <ScrollView style={styles.body} contentContainerStyle={styles.content}>
      {resource &&
        (resource.kind === 1 ? (
          <Bought order={resource.customerOrderInfoDto ?? {}} />
        ) : (
          <Contacts contacts={resource.contractInfoDtoList ?? []} />
        ))}
    </ScrollView>
  </Drawer>
);

const Contacts = ({ contacts }: { contacts: readonly ContractInfo[] }) =>
  contacts.map(({ name, mobile, post }, place) => (
    <SectionCard key={place} label={`联系人 ${place + 1}`}>
      <Facts>
        <Fact label="联系人姓名">{name || '-'}</Fact>
        <PhoneFact label="联系人电话" number={mobile} />
        <Fact label="联系人职务">{post || '-'}</Fact>
      </Facts>
    </SectionCard>
  ));

function Bought({ order }: { order: NonNullable<OldCustomer['customerOrderInfoDto']> }) {
  const { amount, specificationList, attachmentList } = order;
  const photos = photosIn(attachmentList);
  return (
    <SectionCard label="订单信息">
      <Facts>
        <Fact label="订单金额">{typedYuan(amount)}</Fact>
        <Fact label="购买型号">{specificationList?.join(',') || '-'}</Fact>
      </Facts>
      {photos.length > 0 && <PhotoStrip photos={photos} />}
    </SectionCard>
  );
}

const styles = createStyles({
  body: { flex: 1, backgroundColor: theme.fill_grey },
  content: { padding: theme.padding },
});
