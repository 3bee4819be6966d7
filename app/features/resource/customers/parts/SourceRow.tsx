/*
 * Shows the chosen resource, or a hint while there is none, in the frame of a form input whose
 * press is left to the caller. Label and hint depend on the kind through sourceRows.
 */
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { RowText } from 'app/components/form/RowText';
import type { Problem } from 'framework/ui-kit/Form';
import type { ResourceKind } from '../../resourceTypes';
import { type Source, sourceRows } from '../customerForm';

interface SourceRowProps {
  kind: ResourceKind;
  source?: Source;
  missing: Problem;
  onPress: () => void;
}

/** The resource that brought the customer. A company or shop has its own name above that of the person there. */
export function SourceRow({ kind, source, missing, onPress }: SourceRowProps) {
  const { label, hint } = sourceRows[kind];
  // Kinds 2 and 3 get a line for the firm. For the others source.name would repeat the contact's
  // name. Empty parts are filtered out before joining, so a contact without a number leaves no
  // trailing space.
  const isFirm = kind === 2 || kind === 3;
  return (
    <FloatingLabelInput
      holderText={label}
      missing={missing}
      customContent={
        source ? (
          <>
            {isFirm && <RowText>{source.name}</RowText>}
            <RowText>{[source.contact.name, source.contact.mobile].filter(Boolean).join(' ')}</RowText>
          </>
        ) : (
          <RowText isHint>{hint}</RowText>
        )
      }
      customTrigger={onPress}
      needArrow
    />
  );
}
