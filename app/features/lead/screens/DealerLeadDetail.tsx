import { LeadPage } from '../parts/LeadPage';
import type { LeadParams } from '../routes';

/** A lead of one of the dealer's stores, to read. */
export default function DealerLeadDetail({ params }: { params: LeadParams }) {
  return <LeadPage lead={params.opportunity} />;
}
