import { DashSection } from 'app/components/DashSection';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { hasStoreKey } from 'app/features/home/storeDetail';
import { router } from 'app/router/router';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { resourceForms } from '../resourceForms';
import { addRoutes } from '../routes';

const kinds = [2, 3, 4, 1] as const;

/** Chooses what kind of channel resource to take down. */
export default function ResourceMenu() {
  return (
    <EditorFrame
      title="选择新增的渠道资源类型"
      refusal={!hasStoreKey('channel_resources_create') && '您没有新增渠道资源的权限'}
    >
      <View style={styles.menu}>
        {kinds.map((kind) => (
          <DashSection
            key={kind}
            title={resourceForms[kind].label}
            onPress={() => router.push(addRoutes[kind])}
          />
        ))}
      </View>
    </EditorFrame>
  );
}

const styles = createStyles({ menu: { paddingTop: 4, paddingHorizontal: theme.padding } });
