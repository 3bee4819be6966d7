/*
 * Shows the level as stars in a form row, and larger in a popup that a press on the row opens.
 * Both sets of stars read the same `level` and report to the same `onChange`; the value is the
 * parent's to keep.
 */
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { PopupModal } from 'app/components/PopupModal';
import { Rate } from 'framework/ui-kit/Rate';
import { createStyles } from 'framework/ui-kit/styles';
import { useState } from 'react';
import { View } from 'react-native';

interface PurposeRowProps {
  /** 1 to 5 */
  level: number;
  onChange: (level: number) => void;
}

/** How likely the customer buys. */
export function PurposeRow({ level, onChange }: PurposeRowProps) {
  // Choosing a star doesn't touch this, so the popup stays open until it is closed.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FloatingLabelInput
        holderText="购买意向"
        customContent={
          <View style={styles.stars}>
            <Rate activedStars={level} starSize={18} margin={6} selectedStar={onChange} />
          </View>
        }
        customTrigger={() => setIsOpen(true)}
        needArrow
      />
      <PopupModal visible={isOpen} title="购买意向" closeable onClose={() => setIsOpen(false)}>
        <View style={styles.sheet}>
          <Rate activedStars={level} starSize={32} margin={24} selectedStar={onChange} />
        </View>
      </PopupModal>
    </>
  );
}

/**
 * The left padding of 24 equals the gap that the popup's stars carry, and so keeps them centred in
 * spite of the gap after the last one.
 */
const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  stars: { alignSelf: 'flex-start', marginVertical: -12 },
  sheet: { alignItems: 'center', paddingTop: 48, paddingBottom: 72, paddingLeft: 24 },
});
