import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { addressLine } from 'app/components/record/address';
import { useState } from 'react';
import { RegionPicker } from './RegionPicker';

export interface Region {
  province?: string;
  city?: string;
  region?: string;
  provinceId?: number | string;
  cityId?: number | string;
  regionId?: number | string;
}

interface RegionRowProps {
  label: string;
  value: Region;
  onChange: (region: Region) => void;
}

/** The region of an address. */
export function RegionRow({ label, value, onChange }: RegionRowProps) {
  const [choosing, setChoosing] = useState(false);
  const { province, city, region, provinceId, cityId, regionId } = value;
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        textValue={province && addressLine({ province, city, region })}
        triggerFunction={() => setChoosing(true)}
        needArrow
      />
      <RegionPicker
        visible={choosing}
        defaultValue={[provinceId, cityId, regionId]}
        onClose={() => setChoosing(false)}
        onOk={(names, ids) => {
          setChoosing(false);
          onChange({
            province: names[0],
            city: names[1],
            region: names[2],
            provinceId: ids[0],
            cityId: ids[1],
            regionId: ids[2],
          });
        }}
      />
    </>
  );
}
