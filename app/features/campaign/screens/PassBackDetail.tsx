/*
 * Shows the photos it gets in the params by group, leaving out a group without photos. It loads
 * nothing itself.
 */
import { EditorFrame } from 'app/components/page/EditorFrame';
import { PageContainer } from 'app/components/page/PageContainer';
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { SectionCard } from 'app/components/record/SectionCard';
import { photoGroups } from '../photoGroups';
import type { CampaignRoutes } from '../routes';

/** The photos of one pass-back. */
export default function PassBackDetail({ params }: { params: CampaignRoutes['PassBackDetail'] }) {
  // Photos without a url are dropped first, so a pass-back that has no others is refused as empty.
  const photos = (params.images ?? []).filter(({ url }) => url);
  return (
    <EditorFrame title="回传详情" refusal={!photos.length && '暂无回传信息'}>
      <PageContainer>
        {photoGroups.map(({ type, title }) => {
          // Whatever isn't `full` goes to the other group, even with an unknown or missing type,
          // so each photo shows exactly once.
          const own = photos.filter((photo) => (photo.type === 'full') === (type === 'full'));
          return (
            own.length > 0 && (
              <SectionCard key={type} label={title}>
                <PhotoStrip photos={own} label={title} />
              </SectionCard>
            )
          );
        })}
      </PageContainer>
    </EditorFrame>
  );
}
