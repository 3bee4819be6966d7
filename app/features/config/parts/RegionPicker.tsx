import { PickerSheet } from 'app/components/pickers/PickerSheet';
import { dispatch, useModel } from 'app/state/model';
import { type PickerOption, PickerView } from 'framework/ui-kit/PickerView';
import { shownOptions } from 'framework/ui-kit/pickerColumns';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { configCenter } from '../configCenter';
import type { RegionNode } from '../configCenterService';

export type RegionTexts = [province: string, city: string, district: string];

interface RegionPickerProps {
  visible: boolean;
  onClose?: () => void;
  onOk: (names: RegionTexts, ids: RegionTexts) => void;
  /** The ids of a province, a city and a district. */
  defaultValue?: readonly (string | number | null | undefined)[] | '' | null;
}

const beginning = ['110000', '110100', '110101'];

const asOption = ({ value, name, children }: RegionNode): PickerOption => ({
  value: String(value),
  label: name,
  children: children?.map(asOption),
});

/** A sheet with three wheels for the region of an address. Its owner hides it. */
export function RegionPicker({ visible, onClose, onOk, defaultValue }: RegionPickerProps) {
  const tree = useModel(configCenter, ({ address }) => address);
  const regions = useMemo(() => (visible ? tree.map(asOption) : []), [tree, visible]);
  const missing = visible && !tree.length;
  useEffect(() => {
    if (!missing) return;
    const leave = () => {
      if (!configCenter.getState().address.length) onClose?.();
    };
    dispatch(configCenter.getAddress()).then(leave, leave);
  }, [missing]);

  const given = typeof defaultValue === 'object' && defaultValue?.[1] ? defaultValue.join() : '';
  const [held, setHeld] = useState({ given, ids: given ? given.split(',') : beginning });
  if (given && given !== held.given) setHeld({ given, ids: given.split(',') });

  const confirm = () => {
    const shown = shownOptions(regions, 3, held.ids);
    const texts = (read: (option: PickerOption) => unknown) =>
      [0, 1, 2].map((column) => (shown[column] ? String(read(shown[column])) : '')) as RegionTexts;
    if (shown.length)
      onOk(
        texts(({ label }) => label),
        texts(({ value }) => value),
      );
  };

  return (
    <PickerSheet visible={visible} title="地址选择" onClose={onClose} onOk={confirm}>
      {missing ? (
        <View style={styles.wait}>
          <ActivityIndicator color={theme.brand_primary} />
        </View>
      ) : (
        <PickerView
          columns={regions}
          cols={3}
          value={held.ids}
          onChange={(ids) => setHeld({ given: held.given, ids })}
        />
      )}
    </PickerSheet>
  );
}

const styles = createStyles({ wait: { height: 220, justifyContent: 'center' } });
