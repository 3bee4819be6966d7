/*
 * Fills the shared workbench page from the `smartKitchen` model: the dealer's name for the header,
 * and `outId` with the purchase settings for the tiles.
 */
import { useModel } from '../../models/model';
import { qxPurchaseConfig } from '../../models/purchaseConfig';
import { smartKitchen } from '../../models/smartKitchen';
import { kitchenGroups } from './groups';
import { WorkbenchPage } from './WorkbenchPage';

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
