/*
 * Lets the user choose a province, city and district on three wheels. The tree comes from the
 * shared config model and is requested on opening only while the model holds none. The wheels
 * follow the user's last turn, or else the first starting region that the tree knows. Confirming
 * hands names and ids to `onOk` and leaves `visible` to the owner.
 */
import { PickerSheet } from 'app/components/pickers/PickerSheet';
import { dispatch, useModel } from 'app/state/model';
import type { Option } from 'framework/ui-kit/option';
import { PickerView } from 'framework/ui-kit/PickerView';
import { shownOptions } from 'framework/ui-kit/pickerColumns';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { configCenter } from '../configCenter';
import type { Region, RegionNode } from '../configCenterService';
import { regionPath } from '../regionPath';

interface RegionPickerProps {
  visible: boolean;
  onClose: () => void;
  onOk: (region: Region) => void;
  /** The wheels start on the first of these that is known. */
  from: readonly Region[];
}

/**
 * Ids become strings here, so the starting values below are made strings as well; a number would
 * not equal its option's value.
 */
const asOption = ({ value, name, children }: RegionNode): Option => ({
  value: String(value),
  label: name,
  children: children?.map(asOption),
});

/** A sheet with three wheels for the region of an address. Its owner hides it. */
export function RegionPicker({ visible, onClose, onOk, from }: RegionPickerProps) {
  const tree = useModel(configCenter, ({ address }) => address);
  const regions = useMemo(() => (visible ? tree.map(asOption) : []), [tree, visible]);
  const missing = visible && !tree.length;
  // Success and failure share one handler because it looks at the model and not at the outcome: if
  // the tree is still empty, the sheet closes instead of showing the spinner for good.
  useEffect(() => {
    if (!missing) return;
    const leave = () => {
      if (!configCenter.getState().address.length) onClose();
    };
    dispatch(configCenter.getAddress()).then(leave, leave);
  }, [missing]);

  const [wasVisible, setWasVisible] = useState(visible);
  const [turned, setTurned] = useState<string[]>();
  // Setting state while rendering makes React render again before it goes on to the children, so a
  // reopened sheet never shows the turn left from last time.
  if (wasVisible !== visible) {
    setWasVisible(visible);
    if (visible) setTurned(undefined);
  }
  // Worked out on opening and again when the tree arrives. A region whose province is not in the
  // tree gives an empty path and is passed over for the next one.
  const start = useMemo(
    () => (visible ? from.map((at) => regionPath(tree, at)).find(({ length }) => length > 0) : undefined),
    [tree, visible],
  );
  const values = turned ?? start?.map(({ value }) => String(value)) ?? [];

  const confirm = () => {
    const [province, city, region] = shownOptions(regions, 3, values);
    // While the tree is empty there is no province, and confirming does nothing. A missing city or
    // district is handed over as an empty string.
    if (!province) return;
    onOk({
      province: province.label,
      city: city?.label ?? '',
      region: region?.label ?? '',
      provinceId: province.value,
      cityId: city?.value ?? '',
      regionId: region?.value ?? '',
    });
  };

  return (
    <PickerSheet visible={visible} title="地址选择" onClose={onClose} onOk={confirm}>
      {missing ? (
        <View style={styles.wait}>
          <ActivityIndicator color={theme.brand_primary} />
        </View>
      ) : (
        <PickerView columns={regions} cols={3} value={values} onChange={setTurned} />
      )}
    </PickerSheet>
  );
}

const styles = createStyles({ wait: { height: 220, justifyContent: 'center' } });
