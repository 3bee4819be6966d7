import { closedText, currentStore } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { Toast } from 'framework/ui-kit/Toast';
import type { OfferedCombo } from './campaigns';
import type { NewForm } from './parts/CampaignComboCard';

/** Has the combo set up, and begins a new order or lead with it. */
export function beginWith(offer: OfferedCombo, form: NewForm, open: typeof router.push = router.push) {
  const refusal = form === 'OrderCreate' && closedText(currentStore.getState().detail);
  if (refusal) return Toast.info(refusal);
  open('SelectCampainCheck', {
    offer,
    onDone: (combo) => router.replace(form, { start: { combos: [combo] } }),
  });
}
