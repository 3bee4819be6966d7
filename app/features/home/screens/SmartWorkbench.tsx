/*
 * Draws the workbench page for the account held in the `smartKitchen` model, with the kitchen's
 * own tile groups and purchase settings in place of the dealer's.
 */
import { useModel } from 'app/state/model';
import { kitchenGroups } from '../groups';
import { WorkbenchPage } from '../parts/WorkbenchPage';
import { qxPurchaseConfig } from '../purchaseConfig';
import { smartKitchen } from '../smartKitchen';

export default function SmartWorkbench() {
  const { dealerName, outId } = useModel(smartKitchen).detail;
  return (
    <WorkbenchPage
      dealerName={dealerName}
      groups={kitchenGroups}
      context={{ outId, settings: qxPurchaseConfig }}
    />
  );
}
