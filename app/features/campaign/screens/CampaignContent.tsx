/*
 * Loads one campaign by its id and shows it as four cards. The title, subject and background are
 * plain text that can be selected and copied, while the details are HTML and so go through a web
 * view.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { SectionCard } from 'app/components/record/SectionCard';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { WebView } from 'framework/ui-kit/WebView';
import { Text } from 'react-native';
import { campaigns } from '../campaigns';
import type { CampaignRoutes } from '../routes';

/** What a campaign is about. */
export default function CampaignContent({ params }: { params: CampaignRoutes['CampaignContent'] }) {
  const opened = useRecord(() => dispatch(campaigns.getCampaignDetail(params.activityId)));
  return (
    <DetailPage title="活动详情" record={opened}>
      {({ activityTitle, activitySubject, activityBackground, activityDetail }) => (
        <>
          <TextSection label="活动标题">{activityTitle}</TextSection>
          <TextSection label="活动主题">{activitySubject}</TextSection>
          <TextSection label="活动背景">{activityBackground}</TextSection>
          <SectionCard label="活动详情" contentStyle={styles.content}>
            {!!activityDetail && <WebView html={activityDetail} />}
          </SectionCard>
        </>
      )}
    </DetailPage>
  );
}

/**
 * A missing or empty text leaves the card with its label and no body, so the page has the same
 * cards for each campaign. The `!!` matters for an empty string: `&&` alone would hand that string
 * on as a child outside of `Text`, which React Native doesn't allow.
 */
const TextSection = ({ label, children }: { label: string; children?: string }) => (
  <SectionCard label={label} contentStyle={styles.content}>
    {!!children && (
      <Text selectable style={styles.text}>
        {children}
      </Text>
    )}
  </SectionCard>
);

const styles = createStyles({
  content: { padding: theme.padding },
  text: { fontSize: 14, lineHeight: 22, color: theme.color_text_primary },
});
