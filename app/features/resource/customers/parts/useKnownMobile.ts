import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useRef } from 'react';
import { explain } from '../../parts/Help';
import { customers } from '../customers';

/** Warns when the number that was typed is a customer's already; it can be saved all the same. */
export function useKnownMobile(own: string | undefined, isSaving: boolean) {
  const latest = useRef('');
  // A customer who is being saved is known by then.
  const hasSaved = useRef(false);
  hasSaved.current = isSaving;

  return async (mobile: string) => {
    latest.current = mobile;
    if (mobile === own) return;
    const isHere = router.here();
    const isKnown = await dispatch(customers.isKnown(mobile));
    if (!isKnown || hasSaved.current || latest.current !== mobile || !isHere()) return;
    explain('该手机号已经是意向客户，请不要重复录入');
  };
}
