import { ListCard } from 'app/components/lists/ListCard';
import type { Act } from 'app/components/page/useAct';
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { canDial } from 'app/components/record/PhoneLink';
import type { useGenders } from 'app/features/config/useGenders';
import { currentStore, hasStoreKey } from 'app/features/home/currentStore';
import { currentUserId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { isEmpty } from 'framework/core/isEmpty';
import { photosIn } from 'framework/core/unpacked';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { approval } from '../approval';
import { resourceText } from '../resourceFacts';
import { isPerson, type Resource } from '../resourceService';
import { resources } from '../resources';
import { editRoutes } from '../routes';
import { DialButton } from './DialButton';

interface ResourceCardProps {
  resource: Resource;
  genders: ReturnType<typeof useGenders>;
  /** Runs what is done with the resource; without it nothing is offered. */
  act: Act | undefined;
  /** Shows who can be talked to there, or what the customer bought. */
  onOpen: (resource: Resource) => void;
}

const hasMore = (resource: Resource) =>
  !isEmpty(resource.kind === 1 ? resource.customerOrderInfoDto : resource.contractInfoDtoList);

export function ResourceCard({ resource, genders, act, onOpen }: ResourceCardProps) {
  const { title, facts, more } = resourceText(resource, genders);
  const { kind, id, userId, auditStatus, serial } = resource;
  const photos = photosIn(serial?.images);
  const mobile = isPerson(resource) ? resource.mobile : undefined;
  const { role } = currentStore.getState();
  const mayApprove = role !== 'admin' && hasStoreKey('audit_smart_store') && auditStatus === 0;
  const mayEdit = role === 'shopower' || (role !== 'admin' && isSameId(userId, currentUserId()));

  return (
    <ListCard
      title={title}
      extra={<CodeText of={approval(auditStatus)} />}
      corner={act && canDial(mobile) && <DialButton number={mobile} />}
      onPress={act && hasMore(resource) ? () => onOpen(resource) : undefined}
      footer={
        act &&
        (mayApprove || mayEdit) && (
          <>
            {mayApprove && (
              <Button
                type="default"
                size="small"
                onPress={() =>
                  act({ send: () => dispatch(resources.approve({ kind, id })), done: '审批成功' })
                }
              >
                审批
              </Button>
            )}
            {mayEdit && (
              <Button
                type="default"
                size="small"
                onPress={() => router.push(editRoutes[kind], { data: resource })}
              >
                编辑
              </Button>
            )}
          </>
        )
      }
    >
      <FactGrid facts={facts} />
      <FactGrid quiet facts={[...more, { label: '店员:', value: serial?.clerkName }]} />
      {photos.length > 0 && (
        <View style={styles.photos}>
          <PhotoStrip photos={photos} />
        </View>
      )}
    </ListCard>
  );
}

// The strip brings the card's margins itself.
const styles = createStyles({ photos: { marginHorizontal: -theme.padding, marginBottom: -theme.padding } });
