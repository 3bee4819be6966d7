/*
 * Leads a user through three full-screen pictures, one tap at a time, and then resets to the store
 * list. The step lives in this component, so a guide that is left early starts again at the first
 * picture.
 */
import { user } from 'app/features/user/user';
import { GuidePicture } from 'app/images/GuidePicture';
import { router } from 'app/router/router';
import { useModel } from 'app/state/model';
import { setStore } from 'framework/core/storage';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

/** Three pictures that a store's people see once on a device. */
export default function FirstGuide() {
  const [step, setStep] = useState<1 | 2 | 3>(1);
  const owner = useModel(user, ({ detailInfo }) => detailInfo.role === 'shopower');

  async function next() {
    // Steps go 1, 2, 3 and never back; a tap on 3 falls through to the lines below.
    if (step !== 3) return setStep(step === 1 ? 2 : 3);
    // The flag is stored before the guide is left, so a failed write keeps the user on the third
    // picture.
    await setStore('notFirst', true);
    router.reset('StoreList');
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={step !== 3 ? '下一步' : '开始使用'}
      onPress={next}
      style={styles.page}
    >
      <GuidePicture role={owner ? 'owner' : 'clerk'} step={step} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
